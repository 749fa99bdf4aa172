import { styled, styleProps } from '~/theme/styled';

/** True for the usual padding. */
type Padding = boolean | string;

interface PaddingBoxProps {
  top?: Padding;
  right?: Padding;
  bottom?: Padding;
  left?: Padding;
}

const length = (padding?: Padding) => (padding === true ? '1.5rem' : padding || 0);

/** Padding on the named sides only: `<PaddingBox top left="2px">`. */
export const PaddingBox = styled(
  'div',
  styleProps('top', 'right', 'bottom', 'left'),
)<PaddingBoxProps>(({ top, right, bottom, left }) => ({
  paddingTop: length(top),
  paddingRight: length(right),
  paddingBottom: length(bottom),
  paddingLeft: length(left),
}));
