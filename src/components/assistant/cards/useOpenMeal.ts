import { useNavigation } from '@react-navigation/native';
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';

/** Opens the page of a meal that a reply speaks of. */
export function useOpenMeal(onClose?: () => void): (id: string) => void {
  const navigation = useNavigation();
  return (id) => {
    void impactAsync(ImpactFeedbackStyle.Light);
    const entry = { screen: 'EntryDetail' as const, params: { id } };
    navigation.navigate('MainTabs', { screen: 'NowTab', params: entry });
    onClose?.();
  };
}
