import { View } from 'react-native';

import { ListSectionHeader } from '@/design-system/lists/ListSectionHeader';
import { Control } from '@/design-system/press/Control';

import { RowLine } from '../listLines';
import { SmallSpinner } from '../SmallSpinner';
import type { SearchSection } from './useSearchSections';

interface SearchSectionHeaderProps {
  section: SearchSection;
  onPress: () => void;
}

/** Stays at the top of the list while its foods scroll by. A press leads back to the first of them. */
export const SearchSectionHeader = ({ onPress, section }: SearchSectionHeaderProps) => (
  <Control elementId={`LoggingFoodItemSearch.SectionHeader.${section.type}`} onPress={onPress}>
    <View>
      <ListSectionHeader
        defaultPadding
        RightComponent={section.isProcessing && <SmallSpinner />}
        title={section.title}
        titleProps={{ color: 'secondary' }}
      />
      <RowLine />
    </View>
  </Control>
);
