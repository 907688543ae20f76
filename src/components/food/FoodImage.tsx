import { Image, type ImageContentFit, type ImageStyle } from 'expo-image';
import { memo, useMemo } from 'react';
import type { StyleProp } from 'react-native';

import { useGetSourceForLogImage } from '@/data/images/useGetSourceForLogImage';

import { FoodImageWithFullScreenView } from './FoodImageWithFullScreenView';

interface InlineFoodImageProps {
  imageKey: string;
  /** Size and shape of the photo. */
  style?: StyleProp<ImageStyle>;
  contentFit?: ImageContentFit;
}

interface FoodImageProps extends InlineFoodImageProps {
  /** A tap opens the photo over the whole screen. */
  fullScreenEnabled?: boolean;
  /** Stands under the full-screen photo. */
  title?: string;
}

/** The photo of a logged meal. Nothing where there is none. */
export const FoodImage = memo(function FoodImage({
  fullScreenEnabled = false,
  title,
  imageKey,
  style,
  contentFit,
}: FoodImageProps) {
  const styles = useMemo(() => [style], [style]);
  const image = <InlineFoodImage contentFit={contentFit} imageKey={imageKey} style={styles} />;
  if (!fullScreenEnabled) return image;
  return <FoodImageWithFullScreenView image={image} imageKey={imageKey} title={title} />;
});

function InlineFoodImage({ imageKey, ...props }: InlineFoodImageProps) {
  const source = useGetSourceForLogImage(imageKey, 'timelineOrEntryDetail');
  return source && <Image {...props} source={source} />;
}
