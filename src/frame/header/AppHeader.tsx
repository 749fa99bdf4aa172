import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { BRAND_LOGOS } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { isHomePageV2 } from '~/state/voyage/home';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { HeaderBar } from '~/widgets/layout/HeaderBar';
import { AccessibleLink } from '~/widgets/links/AccessibleLink';
import { CenteredImage } from '~/widgets/media/CenteredImage';
import { RouteTable } from '../routes/RouteTable';
import type { RouteEntry } from '../routes/routeEntry';
import { useLowerCasePath } from '../routes/useLowerCasePath';
import { MessagesLink } from './MessagesLink';
import { SimplifiedHeader } from './SimplifiedHeader';
import { StartLink } from './StartLink';

/** All rows share one background, because a hairline can show between separate ones. */
const Container = styled('header')({
  background: theme.headerBackground,
  position: 'relative',
  zIndex: 1200,
});

const Logo = styled(CenteredImage)({ display: 'block', maxHeight: '2.7em', width: '156px' });

const HomeLink = () => {
  const dispatch = useDispatch();
  return (
    <AccessibleLink callback={() => dispatch(navigatePush('/'))}>
      <Logo
        src={BRAND_LOGOS.white}
        alt={`${formatMessage(messages.brand)} ${formatMessage(messages.homePage)}`}
      />
    </AccessibleLink>
  );
};

/** A guest who is about to sign in or to register has no messages yet. */
const isAtTheDoor = (path: string) => path.startsWith('/login') || path.startsWith('/registration');

interface AppHeaderProps {
  /** The tables of sub-headers below the bar. Each renders its first entry that matches the current path. */
  subHeaders: readonly (readonly RouteEntry[])[];
}

export const AppHeader = ({ subHeaders }: AppHeaderProps) => {
  const path = useLowerCasePath();
  const isSimplified = useSelector(isHomePageV2) || path === '/landing';
  return (
    <Container id="app-header">
      {isSimplified ? (
        <SimplifiedHeader />
      ) : (
        <HeaderBar
          variant="header"
          left={<StartLink />}
          center={<HomeLink />}
          right={!isAtTheDoor(path) && <MessagesLink />}
        />
      )}
      {subHeaders.map(routes => (
        <RouteTable key={String(routes[0]?.path)} routes={routes} />
      ))}
    </Container>
  );
};
