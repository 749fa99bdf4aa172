/*
 * Shows both tooltips on a selectable button. In the first, the button's click goes through the
 * ref to the tooltip's `toggle`, as the tooltip has no click handler of its own. The second needs
 * no ref and no state.
 */
import { useRef } from 'react';
import { Button } from '../button/Button';
import { BUTTON_KINDS } from '../button/kinds';
import { InteractiveTooltip, type InteractiveTooltipHandle } from './InteractiveTooltip';
import { SimpleTooltip } from './SimpleTooltip';

export function Interactive() {
  // Null until the tooltip has mounted, hence the `?.` in the click handler.
  const tooltip = useRef<InteractiveTooltipHandle>(null);
  return (
    <InteractiveTooltip ref={tooltip} title="A tap pins this hint, and a second tap closes it again.">
      <Button
        type="button"
        kind={BUTTON_KINDS.SELECTABLE}
        buttonWidth="100px"
        onClick={() => tooltip.current?.toggle()}
      >
        Tap
      </Button>
    </InteractiveTooltip>
  );
}

export const Simple = () => (
  <SimpleTooltip title="Opens on hover and on focus.">
    <Button type="button" kind={BUTTON_KINDS.SELECTABLE} buttonWidth="100px">
      Hover
    </Button>
  </SimpleTooltip>
);
