import type { ComponentProps } from 'react';
import { Button } from '~/widgets/button/Button';
import type { PageTemplateProps } from './pageTemplate';

interface PageButtonProps extends Pick<ComponentProps<typeof Button>, 'kind'> {
  button: NonNullable<PageTemplateProps['button']>;
}

/** A content page's button. It navigates, so screen readers announce it as a link. */
export const PageButton = ({ kind, button }: PageButtonProps) => (
  <Button type="button" role="link" kind={kind} onClick={button.onClick}>
    {button.text}
  </Button>
);
