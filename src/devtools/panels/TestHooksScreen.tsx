/*
 * Renders a screen of collapsible developer panels below two lines that show the current network
 * and feature state. A constant table describes the panels, the feature flags in the store decide
 * which of them are listed, and the `panel` query parameter decides which are open. A click on an
 * accordion goes through `toggle`, which writes a new query, and the changed query then renders
 * the accordions with the new set of open ids.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import type { FeatureFlag } from '~/core/constants/flags';
import { messages } from '~/messages/messages';
import { actualFeatureState, actualNetwork } from '~/state/actualNetwork';
import { appFeatureFlags } from '~/state/app';
import { styled } from '~/theme/styled';
import { Accordion } from '~/widgets/collapsibles/Accordion';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { useSearchParams } from '~/widgets/hooks/useSearchParams';
import { Divider } from '~/widgets/layout/Divider';
import { ContentWidth } from '~/widgets/page/ContentWidth';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { LabelValue } from '~/widgets/typography/LabelValue';
import { Body2Bold } from '~/widgets/typography/Typography';
import { Stack } from '../Stack';
import { ContentTestHooks } from './content/ContentTestHooks';
import { DebugNamespaceToggles } from './DebugNamespaceToggles';
import { DeviceTestHooks } from './device/DeviceTestHooks';
import { FcmTestHooks } from './FcmTestHooks';
import { FirebaseTestHooks } from './FirebaseTestHooks';
import { FeatureFlagTestHooks } from './flags/FeatureFlagTestHooks';
import { NetworkTestHooks } from './NetworkTestHooks';
import { MedalliaTestHooks } from './notifications/MedalliaTestHooks';
import { NotificationsTestHooks } from './notifications/NotificationsTestHooks';
import { RoutesTestHooks } from './RoutesTestHooks';

interface TestHookPanel {
  /**
   * Serves as the React key, as the accordion's id and as the entry in the query, so it must be
   * unique and must not hold a comma, which separates the ids there.
   */
  id: string;
  label: string;
  panel: ReactNode;
  /** The panel is listed only while this flag is on. */
  featureFlagOn?: FeatureFlag;
}

/**
 * The order here is the order on the screen. The elements are created once, when the module loads,
 * and get no props, so a panel has to take what it needs from the store or from its own state.
 */
const TEST_HOOK_PANELS: readonly TestHookPanel[] = [
  { id: 'network', label: 'Network', panel: <NetworkTestHooks /> },
  { id: 'device', label: 'Device', panel: <DeviceTestHooks /> },
  { id: 'featureFlags', label: 'Feature Flags', panel: <FeatureFlagTestHooks /> },
  {
    id: 'firebaseCloudMessaging',
    label: 'Firebase Cloud Messaging (FCM)',
    panel: <FcmTestHooks />,
    featureFlagOn: 'FCM_PUSH_NOTIFICATION',
  },
  { id: 'debugLogger', label: 'Debug Logger', panel: <DebugNamespaceToggles /> },
  { id: 'analytics', label: 'Analytics', panel: <FirebaseTestHooks /> },
  { id: 'anchorPagesGuidedFeatures', label: 'Anchor Pages & Guided Features', panel: <ContentTestHooks /> },
  {
    id: 'medallia',
    label: 'Medallia',
    panel: <MedalliaTestHooks />,
    featureFlagOn: 'MEDALLIA_SHOREX_SURVEY',
  },
  { id: 'notifications', label: 'Notifications', panel: <NotificationsTestHooks /> },
  { id: 'routes', label: 'Routes', panel: <RoutesTestHooks /> },
];

const Page = styled(PagePadding)({ paddingInline: '0.75rem' });
const Panels = styled('div')({ marginTop: '1.5rem' });
const PanelBody = styled(Stack)({ padding: '1rem' });

/** The ids of the open panels live in the query, so they survive a visit to another screen. */
const useOpenPanels = () => {
  const [searchParams, setSearchParams] = useSearchParams();
  // A missing parameter gives an empty list, and `filter(Boolean)` drops empty parts:
  // `network,,routes` gives `network` and `routes`. An unknown id stays in the list but matches no
  // panel.
  const openIds = searchParams.get('panel')?.split(',').filter(Boolean) ?? [];

  const toggle = (id: string) => {
    // With `network,routes` open, toggling `network` leaves `routes`; toggling it again appends it
    // and gives `routes,network`.
    const ids = openIds.includes(id) ? openIds.filter(other => other !== id) : [...openIds, id];
    // The copy carries over the query's other parameters, which would be lost if the new query
    // were built from the ids alone.
    const next = new URLSearchParams(searchParams);
    if (ids.length > 0) next.set('panel', ids.join(','));
    else next.delete('panel');
    // With `replace` a toggle adds no history entry, so the back button leaves the screen and does
    // not step through the panels.
    setSearchParams(next, { replace: true, state: { ignoreScrollToTop: true } });
  };
  return { openIds, toggle };
};

/** Every listed panel is mounted with the screen. A closed one is only hidden. */
export const TestHooksScreen = () => {
  const flags = useSelector(appFeatureFlags);
  const { openIds, toggle } = useOpenPanels();
  // While the flags are not loaded, the lookup gives undefined and the panels that need a flag
  // stay out. Their ids remain in the query, so such a panel appears already open once its flag is
  // on.
  const listed = TEST_HOOK_PANELS.filter(({ featureFlagOn }) => !featureFlagOn || flags?.[featureFlagOn]);
  usePageTitle('Test Hooks');

  return (
    <ContentWidth>
      <Page>
        <LabelValue label={<Text message={messages.network} />} value={useSelector(actualNetwork)} />
        <LabelValue
          label={<Text message={messages.featureState} />}
          value={useSelector(actualFeatureState)}
        />
        <Panels>
          {listed.map(({ id, label, panel }) => (
            <Accordion
              key={id}
              id={id}
              expanded={openIds.includes(id)}
              onChange={() => toggle(id)}
              slotProps={{ heading: { component: 'h2' } }}
              summary={<Body2Bold component="span">{label}</Body2Bold>}
              details={
                <>
                  <Divider />
                  <PanelBody>{panel}</PanelBody>
                </>
              }
            />
          ))}
        </Panels>
      </Page>
    </ContentWidth>
  );
};
