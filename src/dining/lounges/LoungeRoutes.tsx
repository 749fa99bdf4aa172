/*
 * Sends a lounge path to the detail screen and shows a plain root page for the rest.
 */
import { RouteTable } from '~/frame/routes/RouteTable';
import type { RouteEntry } from '~/frame/routes/routeEntry';
import { labels } from '~/messages/labels';
import { PagePadding } from '~/widgets/page/PagePadding';
import { Text } from '~/widgets/Text';
import { Body1 } from '~/widgets/typography/Typography';
import { LoungeDetailScreen } from './LoungeDetailScreen';

const LoungeRootPage = () => (
  <PagePadding>
    <Body1>
      <Text message={labels.loungeRootPage} />
    </Body1>
  </PagePadding>
);

/**
 * The path /content/main/lounges/fern opens the detail screen with the loungeId "fern". The entry
 * "*" takes what the first pattern leaves over.
 */
const ROUTES: readonly RouteEntry[] = [
  { path: '/content/:root/lounges/:loungeId', screen: LoungeDetailScreen },
  { path: '*', screen: LoungeRootPage },
];

export const LoungeRoutes = () => <RouteTable routes={ROUTES} />;
