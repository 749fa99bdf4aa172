/*
 * Turns FAQ records into the groups that the screen unfolds.
 */
import { createReducer } from '@reduxjs/toolkit';
import { faqActions } from '~/core/actions/help';
import { entriesOf } from '~/core/helpers/contentRecords';
import type { ContentRecord, FaqGroup } from '~/state/types/content';

const toFaqGroup = ({ name, data }: ContentRecord): FaqGroup => {
  const categories = entriesOf((data as Partial<FaqGroup>).categories).map(({ title, items }) => ({
    title,
    items: entriesOf(items),
  }));
  // The first category alone decides: if it has no title the group is shown flat, whatever titles
  // follow.
  return { name, categories, isNested: Boolean(categories[0]?.title) };
};

/**
 * Without a payload the earlier groups stay, whereas an empty list replaces them.
 */
export const faq = createReducer<readonly FaqGroup[]>([], builder =>
  builder.addCase(faqActions.fetchFaqSuccess, (state, { payload }) => payload?.map(toFaqGroup) ?? state),
);
