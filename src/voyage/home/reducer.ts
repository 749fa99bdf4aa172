/*
 * Turns fetched content records into the home's part of the Redux state: layouts keyed by cruise
 * phase, a list of tiles, and guest actions keyed by situation and then by record id. Layouts and
 * guest actions are merged into what earlier fetches left, while a new set of tiles replaces the
 * old one as a whole. The two merging reducers change a shallow copy and return it, so they never
 * write to the draft that `createReducer` hands them.
 */
import { createReducer } from '@reduxjs/toolkit';
import { fetchHomepageConfigSuccess, updateHomeTiles } from '~/core/actions/content';
import { guestActionActions } from '~/core/actions/home';
import { entriesOf, type LayoutData, resolveFile, toLayout } from '~/core/helpers/contentRecords';
import type { AppState } from '~/state/types/app';
import type { ContentRecord, HomeLayout, HomeTile } from '~/state/types/content';
import type { GuestAction, GuestActions } from '~/state/types/home';

interface HomeLayoutData extends LayoutData {
  category?: readonly string[];
  menu?: {
    text?: string;
    actionLabel?: string;
    actionLink?: string;
    menuItems?: readonly { item: string }[];
  };
}

/**
 * A record without a menu still gets a `menu` object, whose text, label and link are then
 * undefined.
 */
const toHomeLayout = (record: ContentRecord<HomeLayoutData>): HomeLayout => {
  const { menu } = record.data;
  return {
    ...toLayout(record, undefined, ({ category }) => ({ category })),
    menu: {
      action: { label: menu?.actionLabel, link: menu?.actionLink },
      items: entriesOf(menu?.menuItems).map(({ item }) => item),
      text: menu?.text,
    },
  };
};

/** An inactive record takes back the layout of its cruise phases, even one that was just set. */
export const homepageConfig = createReducer<AppState['homepageConfig']>({}, builder =>
  builder.addCase(fetchHomepageConfigSuccess, (state, { config }) => {
    const layouts: Record<string, HomeLayout> = { ...(state as AppState['homepageConfig']) };
    // Of two active records for one phase, the later wins. Phases that no record names keep the
    // layout they had.
    for (const record of config as readonly ContentRecord<HomeLayoutData>[]) {
      for (const category of record.data.category ?? []) {
        if (record.data.active) layouts[category] = toHomeLayout(record);
        else delete layouts[category];
      }
    }
    return layouts;
  }),
);

const toHomeTile = ({ name, data, files }: ContentRecord<HomeTile['data']>): HomeTile => ({
  action: { label: data.text, link: data.url },
  item: { image: { src: resolveFile(files, data.image) }, label: data.text, link: data.url },
  name,
  data,
  category: data.category,
});

export const homeTiles = createReducer<AppState['homeTiles']>([], builder =>
  builder.addCase(updateHomeTiles, (_state, { tiles }) =>
    (tiles as readonly ContentRecord<HomeTile['data']>[]).map(toHomeTile),
  ),
);

interface GuestActionData {
  /** The booking situation that the actions are meant for. */
  state?: string;
  actions?: readonly GuestAction[];
}

export const guestAction = createReducer<GuestActions>({}, builder =>
  builder.addCase(guestActionActions.fetchGuestActionsSuccess, (state, { payload }) => {
    const situations = { ...(state as GuestActions) };
    for (const { id, data } of payload as readonly ContentRecord<GuestActionData>[]) {
      // Keying by record id lets a refetched record replace its own actions and leave those of
      // other records in the same situation alone. The first record of a situation spreads
      // undefined, which adds nothing.
      if (data.state) situations[data.state] = { ...situations[data.state], [id]: entriesOf(data.actions) };
    }
    return situations;
  }),
);
