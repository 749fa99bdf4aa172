/*
 * Draws a full-screen error page with a button that calls `resetErrorBoundary` and a list of
 * further steps for the guest to try. The list depends on whether the app seems to run in a
 * desktop browser. The error itself stays off the page: ten taps on the heading show it in an
 * alert, with `maskSecrets` applied first.
 */
import { useRef } from 'react';
import { maskSecrets } from '~/core/mask';
import { isInsideBridge } from '~/core/phone/device';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { BulletList } from '~/widgets/lists/BulletList';
import { Text } from '~/widgets/Text';
import { Body1, H1, H2 } from '~/widgets/typography/Typography';
import { ErrorPage } from './ErrorPage';

/**
 * The `id` of each message serves as its React key, so a message may appear only once in a list.
 */
const ADVICE = {
  browser: [messages.closeAndReopenWebApp, messages.logOutLogIn, messages.clearBrowserCache],
  phone: [
    messages.closeAndReopenApp,
    messages.logOutLogIn,
    messages.clearApplicationCache,
    messages.checkForAppUpdates,
  ],
};

const TAPS_FOR_DETAILS = 10;

/**
 * Being outside the bridge is not enough: a phone's own browser usually cannot hover, so it gets
 * the `phone` list too.
 */
const isDesktopBrowser = () => !isInsideBridge() && matchMedia('(hover: hover)').matches;

const Screen = styled('main')({ height: '100dvh', isolation: 'isolate', position: 'relative' });

interface ErrorFallbackScreenProps {
  error: unknown;
  resetErrorBoundary(): void;
  /**
   * When given, this replaces the device check, which otherwise runs on every render.
   */
  isBrowserView?: boolean;
}

/** Replaces the whole app when the frame itself has crashed. */
export const ErrorFallbackScreen = ({
  error,
  resetErrorBoundary,
  isBrowserView = isDesktopBrowser(),
}: ErrorFallbackScreenProps) => {
  // A ref, because counting a tap need not render the page again.
  const taps = useRef(0);
  /** Repeated taps reveal the error's details, for support staff who help the guest by phone. */
  const countTap = () => {
    // The count runs from 0 to 9. The tenth tap gives (9 + 1) % 10 = 0, which triggers the alert
    // and also starts the next round.
    taps.current = (taps.current + 1) % TAPS_FOR_DETAILS;
    // Anything can be thrown, hence `String`; for an ordinary `Error` it gives the name and
    // message without the stack.
    if (taps.current === 0) alert(maskSecrets(String(error)));
  };

  return (
    <Screen>
      <ErrorPage>
        <H1 align="center" onClick={countTap}>
          <Text message={messages.somethingWentWrong} />
        </H1>
        <Body1 align="center">
          <Text message={messages.lifeBoatMessage} />
        </Body1>
        <Button
          type="button"
          kind={BUTTON_KINDS.PRIMARY_CTA}
          aria-label={formatMessage(messages.resetTryAgainAriaLabel)}
          onClick={resetErrorBoundary}
        >
          <Text message={messages.refresh} />
        </Button>
        <H2>
          <Text message={messages.ifProblemPersistTry} />:
        </H2>
        <Body1 component={BulletList} color="primary">
          {ADVICE[isBrowserView ? 'browser' : 'phone'].map(advice => (
            <li key={advice.id}>
              <Text message={advice} />
            </li>
          ))}
        </Body1>
      </ErrorPage>
    </Screen>
  );
};
