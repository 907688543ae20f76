import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';

/** Turns in a corner while a list that is already there changes. It takes no height of its own. */
export const SmallSpinner = () => <LoadingIndicator style={SMALL} />;

const SMALL = { flex: 0, marginVertical: -4, transform: [{ scale: 0.8 }] };
