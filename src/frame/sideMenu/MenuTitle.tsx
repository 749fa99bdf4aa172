import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { H2 } from '~/widgets/typography/Typography';

const Heading = styled(H2)({ '&&&:focus': { outline: 'none' } });

const focus = (element: HTMLElement | null) => element?.focus();

/** Where a screen reader begins when the menu around it opens. */
export const MenuTitle = (props: ComponentProps<typeof Heading>) => (
  <Heading ref={focus} tabIndex={-1} {...props} />
);
