/** Height and width in points of the picture of a row. */
export const LIST_ITEM_CONTENT_DEFAULT_THUMBNAIL_SIZE = 64;
