/*
 * Puts the app together: the listeners and the debug widget, and beside them the frame with
 * header, current screen, footer, dialogs and side menu. Errors are caught at two levels. Each
 * wrapped part has its own boundary, and the one around the frame takes what is left, such as an
 * error in PageTitle or PageLayout, and offers a reset. SettledNetwork stands inside that outer
 * boundary, so its errors end there too.
 */
import type { History } from 'history';
import { DebugWidget } from '~/devtools/widget/DebugWidget';
import { ConnectionBanner } from '~/frame/banner/ConnectionBanner';
import { SmartAppBanner } from '~/frame/banner/SmartAppBanner';
import { ErrorBoundary } from '~/frame/errors/ErrorBoundary';
import { ErrorFallbackScreen } from '~/frame/errors/ErrorFallbackScreen';
import { LifeRingScreen } from '~/frame/errors/LifeRingScreen';
import { SimpleLifeRing } from '~/frame/errors/SimpleLifeRing';
import { withErrorBoundary } from '~/frame/errors/withErrorBoundary';
import { AppFooter } from '~/frame/footer/AppFooter';
import { AppHeader } from '~/frame/header/AppHeader';
import { usePageState } from '~/frame/menus/usePageState';
import { PageLayout } from '~/frame/PageLayout';
import { PageTitle } from '~/frame/PageTitle';
import { AppRouter } from '~/frame/routes/AppRouter';
import { RouteTable } from '~/frame/routes/RouteTable';
import { SideMenu } from '~/frame/sideMenu/SideMenu';
import { lazyComponent } from '~/widgets/lazyComponent';
import { AppModals } from './AppModals';
import { AppListeners } from './listeners/AppListeners';
import { ROUTES } from './routes';
import { SettledNetwork } from './SettledNetwork';
import { SUB_HEADERS } from './subHeaders';

/** Each part has its own error boundary, so an error in one leaves the others on screen. */
const Offer = withErrorBoundary(SmartAppBanner);
/**
 * The wrappers must be made at module level. Made during a render, each would be a new component
 * type every time, and React would unmount the part and lose its state.
 */
const Header = withErrorBoundary(AppHeader);
const Connection = withErrorBoundary(ConnectionBanner);
/**
 * The screen's fallback is a function because it shows the error. It takes only the content's
 * place, so header and footer stay usable.
 */
const Content = withErrorBoundary(RouteTable, ({ error }) => <LifeRingScreen error={error} />);
const Footer = withErrorBoundary(AppFooter, <SimpleLifeRing />);
const Modals = withErrorBoundary(AppModals);
const Menu = withErrorBoundary(SideMenu);
const Debug = withErrorBoundary(DebugWidget);
const Listeners = withErrorBoundary(AppListeners);

/**
 * The dynamic import lets the bundler put the chat input in a chunk of its own. The second
 * argument must match the name under which the module exports the component.
 */
const ChatMessageInput = lazyComponent(
  () => import('~/messaging/chat/conversation/ChatMessageInput'),
  'ChatMessageInput',
);

/** The current screen inside the frame: header, footer, menus and banners. */
const Frame = () => {
  // The value can be undefined, hence the default of a closed menu. The footer gets a toggle,
  // which flips the value of the current render, while the side menu gets the setter itself and
  // can ask for either state.
  const [isMenuOpen = false, setIsMenuOpen] = usePageState<boolean>();
  return (
    <>
      <PageTitle />
      <PageLayout
        header={
          <>
            <Offer />
            <Header subHeaders={SUB_HEADERS} />
            <Connection />
          </>
        }
        content={<Content routes={ROUTES} />}
        footer={
          <Footer
            isMenuOpen={isMenuOpen}
            setIsMenuOpen={() => setIsMenuOpen(!isMenuOpen)}
            messageInput={<ChatMessageInput />}
          />
        }
      />
      <Modals />
      <Menu isOpen={isMenuOpen} setIsMenuOpen={setIsMenuOpen} />
    </>
  );
};

/**
 * The listeners stand outside the error boundary: if they were mounted again, the phone would call them
 * twice.
 */
export const App = ({ history }: { history: History }) => (
  <AppRouter>
    <Listeners history={history} />
    <Debug />
    <ErrorBoundary
      fallback={({ error }, reset) => <ErrorFallbackScreen error={error} resetErrorBoundary={reset} />}
    >
      <SettledNetwork>
        <Frame />
      </SettledNetwork>
    </ErrorBoundary>
  </AppRouter>
);
