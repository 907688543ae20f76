// A mutation calls the `onError` that a call brings along only while the view is there that has made the call.
const LATE = 'It says nothing once its view has gone: pass it to useMutation, or use toastIfFails.';

export default {
  meta: { name: 'mutations' },
  rules: {
    'no-late-errors': {
      create: (context) => ({
        CallExpression({ arguments: [, options] }) {
          const handler = options?.properties?.find(({ key }) => key?.name === 'onError');
          if (handler) context.report({ node: handler, message: LATE });
        },
      }),
    },
  },
};
