import type * as phone from './sharePicture';

const TYPE = 'image/jpeg';

export const captureView: typeof phone.captureView = async (view) => {
  // It is large, and few share.
  const { captureRef } = await import('react-native-view-shot');
  return captureRef(view, { format: 'jpg', quality: 0.85, result: 'base64' });
};

/** A browser that shares no files stores it among the downloads. */
export const sharePicture: typeof phone.sharePicture = async (title, base64) => {
  const bytes = Uint8Array.from(atob(base64), (character) => character.charCodeAt(0));
  const file = new File([bytes], `${title}.jpg`, { type: TYPE });
  if (navigator.canShare?.({ files: [file] })) {
    try {
      await navigator.share({ title, files: [file] });
      return true;
    } catch (error) {
      if (error instanceof DOMException && error.name === 'AbortError') return false;
      throw error;
    }
  }
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = file.name;
  link.click();
  URL.revokeObjectURL(link.href);
  return true;
};
