import { useNavigation } from '@react-navigation/native';

/** Closes a task that has several screens, from any of them. */
export function useCloseTask(): () => void {
  const navigation = useNavigation();
  return () => (navigation.getParent() ?? navigation).goBack();
}
