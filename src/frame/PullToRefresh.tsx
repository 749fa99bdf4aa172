import { type ReactNode, useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { pullRefreshCallbacks } from '~/state/app';
import { styled } from '~/theme/styled';

const ROOM = 68;
const PULL_TO_REFRESH = 50;

const Content = styled('div')({
  minHeight: '100%',
  '&.released': { transition: 'transform 0.2s ease-out' },
});

/** Follows the finger down to the room above the page. */
const followPull = (content: HTMLElement, refresh: () => void) => {
  const page = content.parentElement;
  let startedAt: number | undefined;
  let pulled = 0;

  const moveTo = (distance: number) => {
    pulled = distance;
    content.style.transform = distance ? `translateY(${distance}px)` : '';
  };
  const start = ({ touches }: TouchEvent) => {
    content.classList.remove('released');
    startedAt = touches.length === 1 && page?.scrollTop === 0 ? touches[0]?.clientY : undefined;
  };
  const move = (event: TouchEvent) => {
    const touch = event.touches[0];
    if (startedAt === undefined || !touch) return;
    const distance = touch.clientY - startedAt;
    if (distance <= 0 && pulled === 0) {
      startedAt = undefined;
      return;
    }
    if (event.cancelable) event.preventDefault();
    moveTo(Math.min(Math.max(distance, 0), ROOM));
  };
  const release = () => {
    if (pulled >= PULL_TO_REFRESH) refresh();
    content.classList.add('released');
    moveTo(0);
  };

  const listening = new AbortController();
  const { signal } = listening;
  content.addEventListener('touchstart', start, { passive: true, signal });
  content.addEventListener('touchmove', move, { passive: false, signal });
  content.addEventListener('touchend', release, { signal });
  content.addEventListener('touchcancel', () => moveTo(0), { signal });
  return () => {
    listening.abort();
    moveTo(0);
  };
};

/** Lets the guest pull the page down to have its screen load anew, when the screen has said how. */
export const PullToRefresh = ({ children }: { children: ReactNode }) => {
  const content = useRef<HTMLDivElement>(null);
  const callbacks = useSelector(pullRefreshCallbacks);

  useEffect(() => {
    if (!content.current || callbacks.length === 0) return;
    return followPull(content.current, () => {
      for (const refresh of callbacks) refresh();
    });
  }, [callbacks]);

  return <Content ref={content}>{children}</Content>;
};
