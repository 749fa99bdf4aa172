/*
 * Lays out a confirmation screen as two nested grids: the outer one stacks the content over the
 * actions, the inner one the header, the info and the details. Parts find their place by the name
 * of their grid area and not by their order in the markup.
 */
import type { ComponentProps } from 'react';
import { PAGE_END } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const backgrounds = { white: theme.white, lightgrey: theme.sectionBackground };

/**
 * The `1fr` row takes the spare height, which keeps the actions at the bottom when the content is
 * short. `100%` counts only where `--page-height` is not set.
 */
const Container = styled('div')<{ $background?: string }>(({ $background }) => ({
  background: $background,
  display: 'grid',
  gridTemplateAreas: '"content" "action"',
  gridTemplateRows: '1fr auto',
  minHeight: 'var(--page-height, 100%)',
  paddingBottom: PAGE_END,
  overflow: 'hidden',
}));

const Content = styled('div')({
  gridArea: 'content',
  display: 'grid',
  gridTemplateAreas: '"header" "info" "details"',
  alignContent: 'start',
});

const area = (gridArea: string) => styled('div')({ gridArea });

interface ConfirmationLayoutProps extends ComponentProps<'div'> {
  backgroundColor?: keyof typeof backgrounds | (string & {});
}

/**
 * A screen that confirms something: `ConfirmationLayout.Content`, which holds `Header`, `Info` and `Details`,
 * and `ConfirmationLayout.Action` with the buttons at the bottom.
 */
export const ConfirmationLayout = Object.assign(
  ({ backgroundColor = 'lightgrey', ...props }: ConfirmationLayoutProps) => (
    <Container $background={backgrounds[backgroundColor as keyof typeof backgrounds]} {...props} />
  ),
  {
    Content,
    Header: area('header'),
    Info: area('info'),
    Details: area('details'),
    Action: area('action'),
  },
);
