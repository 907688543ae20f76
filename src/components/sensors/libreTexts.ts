/** How a member shares the readings of a Libre sensor, first and again. */
export const LIBRE_CONNECTION = {
  fresh: {
    title: 'Getting started with FreeStyle Libre',
    body: [
      '1. In the LibreLink app, go to Connected Apps > LibreView > Connect to a Practice.',
      '2. Enter "tiderahealth" as the Practice ID.',
      '',
      'Then enter the email address associated with your LibreView account below and tap Connect now to start syncing your CGM data.',
    ].join('\n'),
  },
  again: {
    title: 'Reconnect your Libre account',
    body: [
      '1. In the LibreLink app, go to Connected Apps > LibreView.',
      '2. If Tidera is not already a connected practice, click "Connect to a Practice" and enter "tiderahealth" as the Practice ID.',
      '',
      'Then click Connect now below and enter the email address associated with your LibreView account to resume CGM syncing.',
    ].join('\n'),
  },
};
