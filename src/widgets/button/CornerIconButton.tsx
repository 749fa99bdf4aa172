import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { Button } from './Button';
import { BUTTON_KINDS } from './kinds';

const CornerButton = styled(Button)({ position: 'absolute', top: '1rem', right: '1rem', zIndex: 99 });

/** An icon button in the top right corner of its container. */
export const CornerIconButton = (props: ComponentProps<typeof Button>) => (
  <CornerButton kind={BUTTON_KINDS.ICON} {...props} />
);
