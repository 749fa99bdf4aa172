/*
 * Checks `defineAction` through one creator with two arguments, from the built action to a reducer
 * that handles it.
 */
import { createReducer } from '@reduxjs/toolkit';
import { expect, test } from 'vitest';
import { defineAction } from './define';

test('a creator names its type, builds flat actions and serves a reducer', () => {
  const tidesSuccess = defineAction('TIDES_SUCCESS', (port: string, height: number) => ({ port, height }));
  const tides = createReducer<Record<string, number>>({}, builder =>
    builder.addCase(tidesSuccess, (state, { port, height }) => ({ ...state, [port]: height })),
  );
  const action = tidesSuccess('ABC', 3);
  // `toEqual` compares the whole object, so fields nested under `payload` would fail here.
  expect(action).toEqual({ type: 'TIDES_SUCCESS', port: 'ABC', height: 3 });
  expect(tidesSuccess.match(action)).toBe(true);
  expect(tidesSuccess.match({ type: 'OTHER' })).toBe(false);
  // Undefined makes the reducer start from its empty initial state.
  expect(tides(undefined, action)).toEqual({ ABC: 3 });
});
