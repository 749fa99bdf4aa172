import { type ReactNode, useEffect, useRef } from 'react';
import { useSelector } from 'react-redux';
import { pullRefreshCallbacks } from '~/state/app';
import { styled } from '~/theme/styled';

const ROOM_ABOVE = 68;
const PULL_TO_REFRESH = 50;

const Content = styled('div')({ minHeight: '100%' });

/** Whether the element or anything around it, up to the container, is scrolled down. */
const isScrolled = (element: Element | null, container: Element | null): boolean =>
  element !== null &&
  (element.scrollTop > 0 || (element !== container && isScrolled(element.parentElement, container)));

/** Tracks the pull-down gesture. Some screens scroll in a box of their own, inside the scrolling parent. */
const followPulls = (content: HTMLElement, onPulled: () => void) => {
  let startedAt: Pick<Touch, 'clientX' | 'clientY'> | undefined;
  let distance = 0;

  const moveTo = (height: number) => {
    distance = height;
    content.style.transform = height ? `translateY(${height}px)` : '';
  };
  const start = ({ target, touches: [finger] }: TouchEvent) => {
    const element = target as Element;
    const mayPull = !isScrolled(element, content.parentElement) && !element.closest('[data-no-pull-refresh]');
    // The coordinates are copied, because some web views mutate the `Touch` object.
    startedAt = finger && mayPull ? { clientX: finger.clientX, clientY: finger.clientY } : undefined;
  };
  const move = (event: TouchEvent) => {
    const [finger] = event.touches;
    if (!startedAt || !finger) return;
    const down = finger.clientY - startedAt.clientY;
    const aside = Math.abs(finger.clientX - startedAt.clientX);
    // A touch that first moves up scrolls the page, and one that moves sideways scrolls a row of tiles.
    if (distance === 0 && down <= aside) {
      startedAt = undefined;
      return;
    }
    if (down > 0) event.preventDefault();
    moveTo(Math.min(Math.max(down, 0), ROOM_ABOVE));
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

/**
 * Pull-to-refresh for screens that have registered a handler. An element that handles drags itself, such as a map,
 * opts out with the attribute `data-no-pull-refresh`.
 */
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
