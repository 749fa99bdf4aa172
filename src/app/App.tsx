import type { History } from 'history';
import { ConnectionBanner } from '~/frame/banner/ConnectionBanner';
import { ErrorBoundary } from '~/frame/errors/ErrorBoundary';
import { ErrorFallbackScreen } from '~/frame/errors/ErrorFallbackScreen';
import { LifeRingScreen } from '~/frame/errors/LifeRingScreen';
import { SimpleLifeRing } from '~/frame/errors/SimpleLifeRing';
import { AppFooter } from '~/frame/footer/AppFooter';
import { AppHeader } from '~/frame/header/AppHeader';
import { usePageState } from '~/frame/menus/usePageState';
import { PageLayout } from '~/frame/PageLayout';
import { PageTitle } from '~/frame/PageTitle';
import { AppRouter } from '~/frame/routes/AppRouter';
import { RouteTable } from '~/frame/routes/RouteTable';
import { SmartAppBanner } from '~/frame/SmartAppBanner';
import { SideMenu } from '~/frame/sideMenu/SideMenu';
import { AppModals } from './AppModals';
import { AppListeners } from './listeners/AppListeners';
import { ROUTES } from './routes';
import { SUB_HEADERS } from './subHeaders';

/** The screen with all that surrounds it. An error in one part leaves the others as they are. */
const Frame = () => {
  const [isMenuOpen = false, setMenuOpen] = usePageState<boolean>();
  return (
    <>
      <PageTitle />
      <PageLayout
        header={
          <>
            <ErrorBoundary>
              <SmartAppBanner />
            </ErrorBoundary>
            <ErrorBoundary>
              <AppHeader subHeaders={SUB_HEADERS} />
            </ErrorBoundary>
            <ErrorBoundary>
              <ConnectionBanner />
            </ErrorBoundary>
          </>
        }
        content={
          <ErrorBoundary fallback={<LifeRingScreen />}>
            <RouteTable routes={ROUTES} />
          </ErrorBoundary>
        }
        footer={
          <ErrorBoundary fallback={<SimpleLifeRing />}>
            <AppFooter isMenuOpen={isMenuOpen} setIsMenuOpen={() => setMenuOpen(!isMenuOpen)} />
          </ErrorBoundary>
        }
      />
      <ErrorBoundary>
        <AppModals />
      </ErrorBoundary>
      <ErrorBoundary>
        <SideMenu isOpen={isMenuOpen} setIsMenuOpen={(isOpen = false) => setMenuOpen(isOpen)} />
      </ErrorBoundary>
    </>
  );
};

/** The listeners stay when the frame fails and is drawn anew: the phone would call them twice. */
export const App = ({ history }: { history: History }) => (
  <AppRouter>
    <ErrorBoundary>
      <AppListeners history={history} />
    </ErrorBoundary>
    <ErrorBoundary
      fallback={({ error }, reset) => <ErrorFallbackScreen error={error} resetErrorBoundary={reset} />}
    >
      <Frame />
    </ErrorBoundary>
  </AppRouter>
);
