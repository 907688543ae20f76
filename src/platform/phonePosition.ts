import { Accelerometer } from 'expo-sensors';
import { Platform } from 'react-native';

export type PhonePosition = 'PORTRAIT' | 'LANDSCAPE-LEFT' | 'LANDSCAPE-RIGHT';

const SIDEWAYS_FROM = 60;
const UPRIGHT_UNDER = 30;
const LOOK_EVERY_MS = 200;
/** A phone that lies flat points nowhere. */
const LEAST_PULL = 0.5;
/** An iPhone tells where it is pulled, Android where it is held against that. */
const HELD = Platform.OS === 'ios' ? -1 : 1;

/** The next position, by the side of the phone that is up. Between two positions it keeps the one it had. */
function positionAt({ x, y }: { x: number; y: number }, position: PhonePosition): PhonePosition {
  if (Math.hypot(x, y) < LEAST_PULL) return position;
  const angle = (Math.atan2(Math.abs(x), Math.abs(y)) * 180) / Math.PI;
  if (angle >= SIDEWAYS_FROM) return x > 0 ? 'LANDSCAPE-LEFT' : 'LANDSCAPE-RIGHT';
  return angle < UPRIGHT_UNDER ? 'PORTRAIT' : position;
}

/** Tells how the phone is held. Its screens stay upright, so the screen itself does not know. */
export function watchPhonePosition(onChange: (position: PhonePosition) => void): () => void {
  let position: PhonePosition = 'PORTRAIT';
  Accelerometer.setUpdateInterval(LOOK_EVERY_MS);
  const subscription = Accelerometer.addListener(({ x, y }) => {
    const next = positionAt({ x: x * HELD, y: y * HELD }, position);
    if (next === position) return;
    position = next;
    onChange(next);
  });
  return () => subscription.remove();
}
