/*
 * Stores the life-on-board records and gives each record, section and topic an id that the
 * accordions can rely on.
 */
import { createReducer } from '@reduxjs/toolkit';
import { type LifeOnboardContent, lifeOnboardActions } from '~/core/actions/help';
import { updateActiveShip } from '~/core/actions/ship';
import { entriesOf } from '~/core/helpers/contentRecords';
import type { LifeOnboardRecord } from '~/state/types/content';

/** An entry without an id is named after its position, so that it stays open across a refresh. */
const withIds = <Entry extends { id?: string }>(entries: readonly Entry[] | undefined, parentId: string) =>
  entriesOf(entries).map((entry, index) => ({ ...entry, id: entry.id ?? `${parentId}-${index}` }));

/**
 * Works from the outside in, since a child's id builds on its parent's. Without any ids, the third
 * topic in the second section of the first record becomes `life-onboard-0-1-2`.
 */
const toRecords = (content: readonly LifeOnboardContent[]): readonly LifeOnboardRecord[] =>
  withIds(content, 'life-onboard').map(record => ({
    ...record,
    sections: withIds(record.sections, record.id).map(section => ({
      ...section,
      topics: withIds(section.topics, section.id),
    })),
  }));

/**
 * A reply replaces the whole content. A ship update with a code keeps what is stored until the
 * next reply; one without a code empties it.
 */
export const lifeOnboard = createReducer<readonly LifeOnboardRecord[]>([], builder =>
  builder
    .addCase(lifeOnboardActions.refreshLifeOnboardSuccess, (_state, { payload }) => toRecords(payload))
    .addCase(updateActiveShip, (state, { shipData }) => (shipData.code ? state : [])),
);
