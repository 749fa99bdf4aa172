import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';

const CompactButton = styled(Button)({
  '&&': { height: 'auto', minHeight: '44px', minWidth: '44px', padding: '0.25rem 1rem' },
  '&&:disabled': { opacity: 0.4 },
});

/** The button of the tools: lower than a guest's, and as wide as its label unless its parent stretches it. */
export const ToolButton = (props: ComponentProps<typeof Button>) => (
  <CompactButton type="button" buttonWidth="auto" normalCase {...props} />
);
