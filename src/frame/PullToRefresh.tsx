import { type ReactNode, useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { pullRefreshCallbacks } from '~/state/app';
import { styled } from '~/theme/styled';

const ROOM_ABOVE = 68;
const PULL_TO_REFRESH = 50;

const Content = styled('div')({ minHeight: '100%' });

/** Lets the finger pull the content down from the top of its scrolling parent. */
const followPulls = (content: HTMLElement, onPulled: () => void) => {
  let startedAt: number | undefined;
  let distance = 0;

  const moveTo = (height: number) => {
    distance = height;
    content.style.transform = height ? `translateY(${height}px)` : '';
  };
  const start = ({ touches }: TouchEvent) => {
    const isAtTop = (content.parentElement?.scrollTop ?? 0) <= 0;
    startedAt = isAtTop ? touches[0]?.clientY : undefined;
  };
  const move = (event: TouchEvent) => {
    const height = event.touches[0]?.clientY;
    if (startedAt === undefined || height === undefined) return;
    const pulled = Math.min(Math.max(height - startedAt, 0), ROOM_ABOVE);
    if (pulled > 0) event.preventDefault();
    // A finger that moves up first is scrolling.
    else if (distance === 0) startedAt = undefined;
    moveTo(pulled);
  };
  const release = () => {
    if (distance >= PULL_TO_REFRESH) onPulled();
    moveTo(0);
  };

  const listening = new AbortController();
  const { signal } = listening;
  content.addEventListener('touchstart', start, { signal, passive: true });
  content.addEventListener('touchmove', move, { signal, passive: false });
  content.addEventListener('touchend', release, { signal });
  content.addEventListener('touchcancel', () => moveTo(0), { signal });
  return () => {
    listening.abort();
    moveTo(0);
  };
};

/** Refreshes a page that is pulled down, if its screen has said how. */
export const PullToRefresh = ({ children }: { children: ReactNode }) => {
  const content = useRef<HTMLDivElement>(null);
  const callbacks = useSelector(pullRefreshCallbacks);

  useEffect(() => {
    if (!content.current || callbacks.length === 0) return;
    return followPulls(content.current, () => {
      for (const refresh of callbacks) refresh();
    });
  }, [callbacks]);

  return <Content ref={content}>{children}</Content>;
};
