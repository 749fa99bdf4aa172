import { styled, styleProps } from '~/theme/styled';

interface ButtonGroupProps {
  /** Square top corners, to join a box above. */
  blendTop?: boolean;
  blendBottom?: boolean;
}

/** A row of buttons that share one frame. */
export const ButtonGroup = styled(
  'div',
  styleProps('blendTop', 'blendBottom'),
)<ButtonGroupProps>(({ blendTop, blendBottom }) => {
  const top = blendTop ? '0' : '4px';
  const bottom = blendBottom ? '0' : '4px';
  return {
    display: 'flex',
    alignItems: 'stretch',
    overflow: 'hidden',
    borderRadius: `${top} ${top} ${bottom} ${bottom}`,
    '& button': { borderRadius: 0, flex: '1 1 auto', width: '100%' },
  };
});
