import { Image, type ImageStyle } from 'expo-image';
import { useState } from 'react';
import type { StyleProp } from 'react-native';

interface RemotePictureProps {
  /** An address, or a picture that comes with the app. */
  source?: string | number | null;
  style?: StyleProp<ImageStyle>;
}

/** The large picture over a text. One that cannot be loaded leaves no hole. */
export function RemotePicture({ source, style }: RemotePictureProps) {
  const [failed, setFailed] = useState<typeof source>();
  if (!source || source === failed) return null;
  return (
    <Image
      contentFit="cover"
      onError={() => setFailed(source)}
      source={source}
      style={style}
      transition={150}
    />
  );
}
