import type { ComponentProps } from 'react';
import { styled } from '~/theme/styled';
import { H2 } from '~/widgets/typography/Typography';

const Heading = styled(H2)({ '&&&:focus': { outline: 'none' } });

const focus = (element: HTMLElement | null) => element?.focus();

/** The menu's title, which takes the focus when the menu opens. */
export const MenuTitle = (props: ComponentProps<typeof Heading>) => (
  <Heading ref={focus} tabIndex={-1} {...props} />
);
