/*
 * Opens the debug widget in a browser page and checks the two texts that it copies, the report and
 * the app state. Each test hands openWidget the actions that came before; it clicks the first and
 * the last copy button and returns what reached the clipboard, together with the spy on alert.
 */
import { expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { showInApp } from '~/app/testing/showInApp';
import { toggleDebugWidget } from '~/core/actions/debug';
import { uncaughtError } from '~/core/actions/errors';
import { loginSuccess } from '~/core/actions/session';
import { updateShipTime } from '~/core/actions/ship';
import { ROLE_KEYCARD_GUEST } from '~/core/constants/roles';
import type { AppAction } from '~/core/epics/types';
import { DebugWidget } from './DebugWidget';

const openWidget = async (past: readonly AppAction[], { mayCopy = true } = {}) => {
  const copies: string[] = [];
  const alert = vi.spyOn(window, 'alert').mockImplementation(() => {});
  window.phone = {
    isReady: true,
    clipboard: {
      // The text is recorded before the outcome is chosen, so a test can still read a copy that
      // was refused.
      copy: (text, done, failed) => {
        copies.push(text);
        mayCopy ? done() : failed(new Error('Refused'));
      },
    },
  };
  showInApp(<DebugWidget />, { past: [...past, toggleDebugWidget()] });
  await page.getByRole('button', { name: 'DEBUG' }).click();
  const buttons = page.getByRole('button', { name: 'Copy to Clipboard' });
  await buttons.first().click();
  await buttons.last().click();
  // The copies lie in click order, the report first. The defaults keep both values strings when a
  // click copied nothing.
  const [report = '', state = ''] = copies;
  return { report, state, alert };
};

test('signed out, the report has its 24 lines with empty values', async () => {
  const { report, state, alert } = await openWidget([]);
  const lines = report.split('\n');
  expect(lines).toHaveLength(24);
  expect(lines).toEqual(expect.arrayContaining(['* *Network*: ', '* *Server Time*: ', '* *DOB*: ']));
  expect(report).not.toMatch(/undefined|null|Invalid/);
  expect(Object.keys(JSON.parse(state))).toContain('account');
  expect(Object.keys(JSON.parse(state))).not.toContain('intl');
  expect(alert.mock.calls).toEqual([['Copied to clipboard'], ['Copied app state to clipboard']]);
});

test('no copy holds a secret, not even the keycard number that serves as a user name', async () => {
  const user = {
    token: 'SECRET-token',
    roles: [ROLE_KEYCARD_GUEST],
    details: { userName: '7042019999', firstName: 'Ann', birthDate: '1970-03-05' },
  };
  // All three keycard numbers begin with 704201, so one pattern finds any of them below. The path
  // is no keycard field: its number is masked because the same value was collected from
  // resBoardCC. onBoardCC is a number here, to cover values that are not strings.
  const { report, state } = await openWidget([
    loginSuccess(user as never),
    updateShipTime({ shipTimeMillis: Date.parse('2031-05-04T23:30Z'), shipTimeZoneOffset: 0 }),
    uncaughtError({
      secretAnswer2: 'SECRET-answer',
      guest: { documentNumber: 'SECRET-passport', resBoardCC: '7042010010', onBoardCC: 7042010020 },
      path: '/keyCard/validate/7042010010',
    } as never),
  ]);
  expect(report).toContain('* *DOB*: 1970-03-05 (Mar 5, 1970)');
  // \s also accepts a no-break space before PM, which some versions of the platform's date
  // formatting write.
  expect(report).toMatch(/Server Time\*: May 4, 2031 - 11:30\sPM/);
  expect(state).toContain('"firstName":"Ann"');
  expect(state).toContain('/keyCard/validate/***');
  expect(report + state).not.toMatch(/SECRET|704201/);
});

test('a refused copy shows no alert', async () => {
  const { state, alert } = await openWidget([], { mayCopy: false });
  expect(state).not.toBe('');
  expect(alert).not.toHaveBeenCalled();
});
