import type { RefObject } from 'react';
import type { View } from 'react-native';

import type { GlyphButtonProps } from '@/design-system/buttons/GlyphButton';
import { ShareButton } from '@/design-system/buttons/ShareButton';
import { logger } from '@/lib/instrumentation/logger';
import { captureView, sharePicture } from '@/platform/sharePicture';

interface ShareScreenshotButtonProps extends Omit<GlyphButtonProps, 'onPress'> {
  /** What the picture shows: a native view of its own, without the header. */
  sharedViewRef: RefObject<View | null>;
  title: string;
  /** Prepares the view. The picture is taken once it is done. */
  onPress?: () => void | Promise<void>;
  onSuccess?: () => void;
  onCancel?: () => void;
  onError?: (error: unknown) => void;
  /** Called after every attempt, whatever came of it. */
  onCompletion?: () => void;
}

/** Shares a picture of a part of the screen. */
export function ShareScreenshotButton({
  sharedViewRef,
  title,
  onPress,
  onSuccess,
  onCancel,
  onError,
  onCompletion,
  ...button
}: ShareScreenshotButtonProps) {
  async function share() {
    try {
      await onPress?.();
      const picture = sharedViewRef.current && (await captureView(sharedViewRef.current));
      if (!picture) return;
      if (await sharePicture(title, picture)) onSuccess?.();
      else onCancel?.();
    } catch (error) {
      logger.error('[ShareScreenshotButton] Error sharing screenshot', { error });
      onError?.(error);
    } finally {
      onCompletion?.();
    }
  }
  return <ShareButton {...button} onPress={() => void share()} />;
}
