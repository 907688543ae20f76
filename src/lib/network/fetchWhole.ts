/** `fetch` settles as soon as an answer begins. This waits for the end of it, so that a time limit covers all of it. */
export const fetchWhole: typeof fetch = async (...request) => {
  const answer = await fetch(...request);
  const { headers, status, statusText } = answer;
  return new Response(await answer.text(), { headers, status, statusText });
};
