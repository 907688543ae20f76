import { Fragment } from 'react';

import { LibraryItemCard } from '@/components/library/LibraryItemCard';
import { getFromAllMaps } from '@/content/getFromAllMaps';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';

/** A few pieces of content, one below the other. */
export const ItemRows = ({ slugs }: { slugs: readonly string[] }) =>
  slugs
    .flatMap((slug) => getFromAllMaps(slug) ?? [])
    .map((item, index) => (
      <Fragment key={item.slug}>
        {index > 0 && <ListItemSeparator />}
        <LibraryItemCard item={item} />
      </Fragment>
    ));
