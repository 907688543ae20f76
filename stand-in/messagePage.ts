/** A page with a button for each thing that it may ask of the app. Inside a browser's frame it asks the page around it. */
export const messagePage = (title: string, messages: Record<string, object>, more = '') => `<!doctype html>
<meta name="viewport" content="width=device-width">
<title>${title}</title><body style="font: 17px sans-serif; margin: 24px"><h1>${title}</h1>
${Object.entries(messages)
  .map(([label, message]) => `<p><button data-message='${JSON.stringify(message)}'>${label}</button></p>`)
  .join('')}${more}
<script>
  const app = window.ReactNativeWebView ?? { postMessage: (text) => parent.postMessage(text, '*') };
  for (const button of document.querySelectorAll('button'))
    button.onclick = () => {
      const message = JSON.parse(button.dataset.message);
      if (message.data) message.data.url = new URL(message.data.url, document.baseURI).href;
      app.postMessage(JSON.stringify(message));
    };
</script>`;
