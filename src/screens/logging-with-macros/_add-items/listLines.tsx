import { Divider } from '@/design-system/layout/Divider';

/** Between two foods or meals. */
export const RowLine = () => <Divider leftIndent={0} />;

/** Between the last row of a section and the next heading. */
export const SectionLine = ({
  leadingItem,
  trailingSection,
}: {
  leadingItem?: unknown;
  trailingSection?: unknown;
}) => (leadingItem && trailingSection ? <RowLine /> : null);
