import { useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';

export function useNavigateToEntryDetail() {
  const navigation = useNavigation();
  return useCallback((id: string, _type: string) => navigation.navigate('EntryDetail', { id }), [navigation]);
}
