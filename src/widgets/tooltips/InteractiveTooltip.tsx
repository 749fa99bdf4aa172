import { type Ref, useImperativeHandle, useState } from 'react';
import { useBackButton } from '../hooks/useBackButton';
import { SimpleTooltip, type SimpleTooltipProps } from './SimpleTooltip';

export interface InteractiveTooltipHandle {
  isOpen: boolean;
  open(): void;
  close(): void;
  toggle(): void;
}

interface InteractiveTooltipProps extends Pick<SimpleTooltipProps, 'title' | 'children' | 'placement'> {
  ref?: Ref<InteractiveTooltipHandle>;
}

/**
 * A tooltip that a tap can pin open: give its anchor `onClick={() => tooltip.current?.toggle()}`. A pinned
 * tooltip stays when the pointer leaves, and closes when the anchor loses the focus.
 */
export function InteractiveTooltip({ ref, ...tooltipProps }: InteractiveTooltipProps) {
  const [state, setState] = useState<'closed' | 'hovered' | 'pinned'>('closed');
  const isOpen = state !== 'closed';
  const close = () => setState('closed');
  useBackButton(state === 'pinned', close);
  const unlessPinned = (next: typeof state) => () => setState(now => (now === 'pinned' ? now : next));

  useImperativeHandle(ref, () => ({
    isOpen,
    open: () => setState('pinned'),
    close,
    toggle: () => setState(now => (now === 'pinned' ? 'closed' : 'pinned')),
  }));

  return (
    <SimpleTooltip
      placement="right"
      open={isOpen}
      enterDelay={0}
      leaveDelay={1500}
      leaveTouchDelay={15_000}
      onOpen={unlessPinned('hovered')}
      onClose={event => ('key' in event && event.key === 'Escape' ? close() : unlessPinned('closed')())}
      onBlur={close}
      {...tooltipProps}
    />
  );
}
