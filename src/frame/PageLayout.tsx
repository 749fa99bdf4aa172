import { type ReactNode, useLayoutEffect, useRef } from 'react';
import { styled } from '~/theme/styled';
import { SafeArea } from '~/widgets/page/SafeArea';
import { PullToRefresh } from './PullToRefresh';
import { useLowerCasePath } from './routes/useLowerCasePath';

/** The page itself never scrolls, so that header and footer stay where they are. */
const Column = styled('div')({
  display: 'flex',
  flexDirection: 'column',
  height: '100dvh',
  overflow: 'hidden',
});

const ScrollContainer = styled('main')({
  flex: 1,
  minHeight: 0,
  overflow: 'hidden auto',
  overscrollBehaviorY: 'contain',
  position: 'relative',
  WebkitOverflowScrolling: 'touch',
  outlineOffset: '-4px',
  '&&:focus:not(:focus-visible)': { outline: 'none' },
});

/** Planner and itinerary scroll and refresh by themselves. */
const SELF_SCROLLING_PATHS = ['/events', '/itinerary'];

/** Tells screens the height between the header and the footer, which changes as bars appear and grow. */
const useRoomHeight = () => {
  const room = useRef<HTMLElement>(null);
  useLayoutEffect(() => {
    const observer = new ResizeObserver(([entry]) =>
      room.current?.style.setProperty('--page-height', `${entry?.contentRect.height}px`),
    );
    if (room.current) observer.observe(room.current);
    return () => observer.disconnect();
  }, []);
  return room;
};

interface PageLayoutProps {
  header: ReactNode;
  content: ReactNode;
  footer: ReactNode;
}

/** The scrolling area between the app's header and footer. */
export const PageLayout = ({ header, content, footer }: PageLayoutProps) => {
  const room = useRoomHeight();
  const isSelfScrolling = SELF_SCROLLING_PATHS.includes(useLowerCasePath());
  return (
    <Column>
      {header}
      {/* The container is focusable so that the keyboard can scroll it. Many pages have no other focusable element. */}
      <ScrollContainer id="scroll-container" ref={room} tabIndex={0}>
        {isSelfScrolling ? (
          content
        ) : (
          <PullToRefresh>
            <SafeArea>{content}</SafeArea>
          </PullToRefresh>
        )}
      </ScrollContainer>
      {footer}
    </Column>
  );
};
