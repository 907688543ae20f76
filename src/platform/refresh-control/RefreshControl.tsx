/** Runs its `onRefresh` when the member pulls a scroll view down from its top. */
export { RefreshControl } from 'react-native';
