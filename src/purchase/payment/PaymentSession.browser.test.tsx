/*
 * Renders card forms and the purchase countdown in a browser page, with the test itself playing
 * the gateway. `startSession` is mocked, so no script is fetched; `sessions()` reads back the
 * callbacks and abort signal that the hook passed in, and the tests call those to report events.
 * Store actions stand in for the request for a gateway record. Timers and the date are faked, so
 * time moves only through `pass` or `sleep`. State changes go through `settle`, after which
 * `shows` can look at the page at once.
 */
import { act } from 'react';
import { useSelector } from 'react-redux';
import { beforeEach, expect, test, vi } from 'vitest';
import { page } from 'vitest/browser';
import { pressBack } from '~/app/testing/pressBack';
import { showInApp } from '~/app/testing/showInApp';
import { doneWaitingFor, startWaitingFor } from '~/core/actions/app';
import { renewGatewayInfo, saveGatewayInformation } from '~/core/actions/purchase';
import { FORM_NAMES } from '~/core/constants/forms';
import { isWaitingFor } from '~/state/waiting';
import { Form } from '~/widgets/forms/Form';
import { HostedCardFields } from './HostedCardFields';
import {
  type PaymentSessionProps,
  PaymentSessionProvider,
  usePaymentSession,
  withPaymentSession,
} from './PaymentSession';
import { PurchaseCountdown } from './PurchaseCountdown';
import { startSession } from './sessionScript';

// The other exports stay real, because the module also holds values such as `CARD_FIELD_IDS`. The
// mock must return a promise, since `useGatewaySession` calls `.catch` on the result.
vi.mock('~/purchase/payment/sessionScript', async importOriginal => ({
  ...(await importOriginal<object>()),
  startSession: vi.fn(async () => {}),
}));

beforeEach(() => {
  vi.mocked(startSession).mockClear();
  // `Date` is faked along with the timers because the countdown works out its time from
  // `Date.now()`, not from the number of ticks.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] });
});

/** Runs the change and lets React finish with it. */
const settle = (change: () => unknown) => {
  // React expects this flag while `act` runs. It is set just for the call, so updates outside
  // `settle` do not bring warnings about a missing `act`. The `void` drops the result of the
  // change, which keeps `act` synchronous even if the change returns a promise.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', true);
  act(() => void change());
  // This removes every stubbed global, so a stub that a test sets for itself would not outlive the
  // next `settle`.
  vi.unstubAllGlobals();
};
const pass = (seconds: number) => settle(() => vi.advanceTimersByTime(seconds * 1000));
/**
 * Looks once, without waiting or retrying, and a part of the text is enough for a match.
 */
const shows = (text: string) => page.getByText(text).elements().length > 0;

const GATEWAY = { gatewayApiVersion: '72', gatewayMID: 'M' };
const record = (sessionId: string) => saveGatewayInformation({ ...GATEWAY, sessionId });
/**
 * Flattens the arguments of each `startSession` call into one object. The list is built anew on
 * each call, so its length tells how many sessions have been started since `beforeEach` cleared
 * the mock.
 */
const sessions = () =>
  vi
    .mocked(startSession)
    .mock.calls.map(([{ sessionId }, callbacks, signal]) => ({ sessionId, ...callbacks, signal }));
/**
 * An `ok` status makes the form ready only together with a `session`; without one,
 * `applySessionUpdate` keeps the state as it was.
 */
const ACCEPTED = { status: 'ok', session: { id: 'S' } };

const CardForm = ({ readyToPurchase, sessionExpired, generalError }: PaymentSessionProps) => (
  <Form form={FORM_NAMES.MASTERCARD_PAYMENT} onSubmit={() => {}}>
    <HostedCardFields />
    <p>{`${readyToPurchase ? 'Ready' : 'Waiting'} ${sessionExpired ? 'Expired' : ''} ${generalError}`}</p>
  </Form>
);
/**
 * Wrapped once, outside any render: a wrapper made during a render would be a new component type
 * each time, and React would mount the form again.
 */
const CheckInForm = withPaymentSession<object>(CardForm);
const FormInProvider = () => <CardForm {...usePaymentSession()} />;
const PurchaseForm = () => (
  <PaymentSessionProvider>
    <FormInProvider />
  </PaymentSessionProvider>
);

/** Opens the form with an old record in the store, whose session has its other name, and answers the new request. */
const open = (Form: typeof PurchaseForm | typeof CheckInForm, answer?: string) => {
  // The id stands under `masterCardSessionId`, so a session named "old" also proves that
  // `gatewayAccess` falls back to that field.
  const old = saveGatewayInformation({ ...GATEWAY, masterCardSessionId: 'old' });
  const app = showInApp(<Form />, { past: [old, startWaitingFor(renewGatewayInfo.type)] });
  expect(app.actions).toContainEqual(renewGatewayInfo());
  expect(sessions()).toEqual([]);
  // The answer must reach the store before the waiting ends, because the hook takes its access
  // once, at the first render that finds the request finished.
  if (answer) settle(() => app.dispatch(record(answer)));
  settle(() => app.dispatch(doneWaitingFor(renewGatewayInfo.type)));
  return app;
};

// The second row has no answer, as when the renewal fails, so the form has to start with the
// stored record.
test.each([
  ['purchase screen', 'new', 'new', PurchaseForm],
  ['purchase screen', undefined, 'old', PurchaseForm],
  ['check-in', 'new', 'new', CheckInForm],
])(
  '%s: with the answer %s the form starts the session %s, and keeps it',
  (_name, answer, sessionId, Form) => {
    const { dispatch } = open(Form, answer);
    const field = page.getByLabelText('Card number').element();
    settle(() => sessions()[0]?.formSessionUpdate(ACCEPTED));
    settle(() => dispatch(record('resumed')));
    // The arrays must have equal length, so a second session started by the "resumed" record would
    // fail here. The comparison of the field elements below shows that the card field was not
    // mounted again either.
    expect(sessions()).toMatchObject([{ sessionId }]);
    expect(shows('Ready')).toBe(true);
    expect(page.getByLabelText('Card number').element()).toBe(field);
  },
);

test('each update of the gateway replaces what the one before has said', () => {
  open(CheckInForm, 'first');
  const report = (update: object) => settle(() => sessions()[0]?.formSessionUpdate(update));
  report({ status: 'fields_in_error', errors: { cardNumber: 'invalid' } });
  // The second report names only the month, so the error on the card number has to go. "missing"
  // gives the same text as "invalid" would, since only the presence of an error counts.
  report({ status: 'fields_in_error', errors: { expiryMonth: 'missing' } });
  expect(['Card number invalid', 'Expiry month invalid', 'field errors'].map(shows)).toEqual([
    false,
    true,
    true,
  ]);
  report(ACCEPTED);
  // An unknown status leaves the state alone, so the form stays ready.
  report({ status: 'unheard_of' });
  expect(['Ready', 'Expiry month invalid', 'field errors'].map(shows)).toEqual([true, false, false]);
  // Without a status the update counts as failed, which takes the readiness away again.
  report({});
  expect(['Waiting', 'Session update failed: '].map(shows)).toEqual([true, true]);
  report({ status: 'system_error' });
  expect(shows('Expired')).toBe(true);
});

test.each([true, false])(
  'gives up on the gateway after 30 seconds, unless it has started (%s)',
  hasStarted => {
    const { leave } = open(PurchaseForm, 'new');
    // The 30 seconds run from the mounting of the form, so 29 and then 1 land on the limit.
    // `initialized` sets `showCountdown`, whose effect clears the timer.
    pass(29);
    if (hasStarted) settle(() => sessions()[0]?.initialized());
    expect(shows('can not be completed')).toBe(false);
    pass(1);
    expect(shows('can not be completed')).toBe(!hasStarted);
    // Giving up sets `cannotLoad`, and the cleanup of the session's effect then aborts the signal.
    // Leaving the form aborts it in the other case.
    expect(sessions()[0]?.signal.aborted).toBe(!hasStarted);
    leave();
    expect(sessions()[0]?.signal.aborted).toBe(true);
  },
);

test('two quick presses on the phone’s Back button close the help on the security code', () => {
  open(PurchaseForm, 'new');
  const help = page.getByRole('dialog');
  settle(() =>
    page
      .getByRole('button', { name: 'faq' })
      .element()
      .dispatchEvent(new MouseEvent('click', { bubbles: true })),
  );
  expect(help.elements()).toHaveLength(1);
  // Both presses fall into one `act`, so React has not rendered between them. A handler that
  // toggled would close the help and open it again.
  settle(() => {
    pressBack();
    pressBack();
  });
  expect(help.elements()).toEqual([]);
});

const Countdown = () => (
  <PurchaseCountdown
    sessionExpired={false}
    isPaying={useSelector(isWaitingFor('payment'))}
    action={() => {}}
  />
);

test('the countdown warns at two minutes, and its time-up alert waits for a running payment', () => {
  const payment = startWaitingFor('payment');
  const { dispatch } = showInApp(<Countdown />);
  // 900 seconds less 779 leaves 121, one second before the warning is due.
  pass(779);
  expect(['Time Left: 2m 1s', 'two minutes left'].map(shows)).toEqual([true, false]);
  pass(1);
  expect(shows('two minutes left')).toBe(true);
  settle(() => dispatch(payment));
  // The time reaches 0 here, but the running payment holds the alert back until its waiting ends.
  pass(120);
  expect(['Time Left', 'time is up'].map(shows)).toEqual([false, false]);
  settle(() => dispatch(doneWaitingFor('payment')));
  expect(shows('time is up')).toBe(true);
});

test('the countdown includes the time that the app has spent in the background', () => {
  showInApp(<Countdown />);
  const sleep = (minutes: number) =>
    settle(() => {
      // Moves the clock without firing the interval, as when the app is suspended; the `resume`
      // event then makes the countdown read the clock.
      vi.setSystemTime(Date.now() + minutes * 60_000);
      document.dispatchEvent(new Event('resume'));
    });
  sleep(10);
  expect(shows('Time Left: 5m 0s')).toBe(true);
  // 20 minutes exceed the 15 allowed, so the rest is clamped to 0. The jump from 300 seconds to 0
  // skips the two-minute warning.
  sleep(10);
  expect(['Time Left', 'two minutes left', 'time is up'].map(shows)).toEqual([false, false, true]);
});
