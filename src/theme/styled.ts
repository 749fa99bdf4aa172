import isPropValid from '@emotion/is-prop-valid';
import { styled as muiStyled } from '@mui/material/styles';

export { keyframes } from '@mui/material/styles';

const STYLE_ENGINE_PROPS = ['as', 'ownerState', 'sx', 'theme'];

/** Emotion's list of attributes lacks the one by which iPhones suggest a password. */
const isAttribute = (name: string) => isPropValid(name) || name === 'passwordrules';

/** MUI's `styled`, except that props whose name begins with "$" are not forwarded to the element. */
export const styled = ((
  tag: keyof React.JSX.IntrinsicElements,
  options?: { shouldForwardProp?(name: string): boolean },
) =>
  muiStyled(tag, {
    ...options,
    shouldForwardProp: (name: string) =>
      !name.startsWith('$') &&
      !STYLE_ENGINE_PROPS.includes(name) &&
      (typeof tag !== 'string' || isAttribute(name)) &&
      (options?.shouldForwardProp?.(name) ?? true),
  })) as typeof muiStyled;

/** `styled(tag, styleProps('margin', 'width'))` also keeps the named props from the element. */
export const styleProps = (...names: string[]) => ({
  shouldForwardProp: (name: PropertyKey) => !names.includes(String(name)),
});
