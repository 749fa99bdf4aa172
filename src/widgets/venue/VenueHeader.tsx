import type { ComponentProps } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { H2 } from '../typography/Typography';

const Block = styled(
  'div',
  styleProps('height'),
)<{ height?: string }>(({ height = '10vh' }) => ({
  display: 'grid',
  gridTemplateAreas: '"arrive_depart" "content"',
  alignContent: 'end',
  alignItems: 'start',
  columnGap: '0.5rem',
  flexShrink: 0,
  height,
  minHeight: '10vh',
  maxHeight: '50vh',
  padding: '1rem 1.5rem 0',
}));

const ShadowedHeading = styled(H2)({ textShadow: '2px 2px 2px rgba(0, 0, 0, 0.8)' });

const Title = (props: Pick<ComponentProps<'h1'>, 'children' | 'id'>) => (
  <ShadowedHeading component="h1" color="white" margin="0" {...props} />
);

const Content = styled('div')({ gridArea: 'content' });

/** A transparent block at the top of the scrolling content, through which the `VenueBackdrop` shows. */
export const VenueHeader = Object.assign(Block, { Title, Content });
