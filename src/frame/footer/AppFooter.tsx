/*
 * Chooses the footer for the current path. Footerless routes get nothing, a chat conversation gets
 * its message box, full-height screens get an empty container, and other pages get the tabs of
 * home V2 or the bar of home V1. The crew redirect hook runs here on every path, even where no
 * footer is drawn.
 */
import type { ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { Route, Switch } from 'wouter';
import { FOOTERLESS_ROUTES } from '~/core/constants/routes';
import { isHomePageV2 } from '~/state/voyage/home';
import { styled } from '~/theme/styled';
import { useLowerCasePath } from '../routes/useLowerCasePath';
import { BottomNavMenu } from './BottomNavMenu';
import { FooterTabMenu } from './FooterTabMenu';
import { useCrewPage } from './useCrewPage';

/** These screens have their own button at the bottom. */
const FULL_HEIGHT_SCREENS = [
  '/shorex/:id/book',
  '/shorex/:id',
  '/dining/:restaurantKey/reserve',
  '/dining/:restaurantKey',
  '/spa/:serviceGroup/:treatmentID/book',
  '/spa/:serviceGroup/:treatmentID',
];

/**
 * `zIndex` takes effect here because the footer is positioned.
 */
const Container = styled('footer')({ position: 'relative', zIndex: 2 });

interface AppFooterProps {
  isMenuOpen: boolean;
  /** Opens the side menu, or closes the open one. */
  setIsMenuOpen(): void;
  /** The message box of the open chat conversation. */
  messageInput?: ReactNode;
}

export const AppFooter = ({ isMenuOpen, setIsMenuOpen, messageInput }: AppFooterProps) => {
  useCrewPage();
  const hasTabs = useSelector(isHomePageV2);
  const path = useLowerCasePath();
  // Matches by prefix, so an entry also covers the pages below it. This return must stay below the
  // hooks, which React needs to run in the same order on every render.
  if (FOOTERLESS_ROUTES.some(start => path.startsWith(start.toLowerCase()))) return null;

  // With home V1 this is `false`: a conversation then shows the message box alone, and the last
  // route falls back to `BottomNavMenu`.
  const tabs = hasTabs && <FooterTabMenu isMenuOpen={isMenuOpen} setIsMenuOpen={setIsMenuOpen} />;
  // `Switch` renders the first route that matches. The childless full-height routes must therefore
  // come before the last one, which has no path and matches everything.
  return (
    <Container id="app-footer">
      <Switch>
        <Route path="/chat/conversation/:conversationId/*?">
          {messageInput}
          {tabs}
        </Route>
        {FULL_HEIGHT_SCREENS.map(screen => (
          <Route key={screen} path={screen} />
        ))}
        <Route>{tabs || <BottomNavMenu />}</Route>
      </Switch>
    </Container>
  );
};
