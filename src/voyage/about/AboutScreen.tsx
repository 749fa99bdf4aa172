/*
 * Shows the app's version, the privacy policy link and, under conditions, developer rows, a debug
 * button and the store badge. A click on the version dispatches an action to the Redux store, and
 * the selector `canToggleDebugWidget` reads that store to decide whether the debug button appears.
 * The other two conditions come from the settings and the device, not from the store.
 */
import { useDispatch, useSelector } from 'react-redux';
import { incrementDebugEnableCount, toggleDebugWidget } from '~/core/actions/debug';
import { getBuildVersion } from '~/core/helpers/buildVersion';
import { isPhoneOrTablet } from '~/core/helpers/page';
import { isInsideBridge } from '~/core/phone/device';
import { messages } from '~/messages/messages';
import { ENABLE_TEST_HOOKS, settings } from '~/settings';
import { canToggleDebugWidget } from '~/state/debug';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { PrivacyPolicyLink } from '~/widgets/links/PrivacyPolicyLink';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { PageHeading } from '~/widgets/typography/PageHeading';
import { Body2 } from '~/widgets/typography/Typography';
import { AppStoreBadge } from './AppStoreBadge';
import { DeveloperRows } from './DeveloperRows';

/**
 * A row whose condition is false renders nothing, so it takes up no gap either.
 */
const Column = styled('div')({ display: 'flex', flexDirection: 'column', gap: '1rem' });

/** The store badge shows only in a phone's browser, not inside the app. */
const offersApp = () => !isInsideBridge() && isPhoneOrTablet() && settings.SMART_BANNER_APP_URL !== '';

export const AboutScreen = () => {
  const dispatch = useDispatch();
  // `useSelector` renders the screen again when this result changes, so the button can appear
  // while the screen is open.
  const canToggleDebug = useSelector(canToggleDebugWidget);
  // The page title is the message `about`, while the visible heading below uses `aboutTheApp`.
  usePageTitle(messages.about);

  return (
    <ContentWidth>
      <PagePadding>
        <PageHeading left title={<Text message={messages.aboutTheApp} />} />
        <Column>
          <LabelValue
            id="version"
            label={<Text message={messages.version} />}
            value={getBuildVersion()}
            onClick={() => dispatch(incrementDebugEnableCount())}
          />
          {ENABLE_TEST_HOOKS && <DeveloperRows />}
          <Body2>
            <PrivacyPolicyLink />
          </Body2>
          {canToggleDebug && (
            <Button type="button" kind={BUTTON_KINDS.REMOVE} onClick={() => dispatch(toggleDebugWidget())}>
              Toggle Debug Widget
            </Button>
          )}
          {offersApp() && <AppStoreBadge />}
        </Column>
      </PagePadding>
    </ContentWidth>
  );
};
