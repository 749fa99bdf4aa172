import isPropValid from '@emotion/is-prop-valid';
import { styled as kitStyled } from '@mui/material/styles';

export { keyframes } from '@mui/material/styles';

const STYLE_ENGINE_PROPS = ['as', 'ownerState', 'sx', 'theme'];

/**
 * MUI's `styled`, with one addition: properties whose name begins with "$" serve the style only
 * and never reach the element.
 */
export const styled = ((
  tag: keyof React.JSX.IntrinsicElements,
  options?: { shouldForwardProp?(name: string): boolean },
) =>
  kitStyled(tag, {
    ...options,
    shouldForwardProp: (name: string) =>
      !name.startsWith('$') &&
      !STYLE_ENGINE_PROPS.includes(name) &&
      (typeof tag !== 'string' || isPropValid(name)) &&
      (options?.shouldForwardProp?.(name) ?? true),
  })) as typeof kitStyled;

/** For `styled(tag, styleProps('margin', 'width'))`: these properties, too, serve the style only. */
export const styleProps = (...names: string[]) => ({
  shouldForwardProp: (name: PropertyKey) => !names.includes(String(name)),
});
