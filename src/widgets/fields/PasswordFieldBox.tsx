import { styled } from '~/theme/styled';

/** Holds a password field and the `FieldLabelCompanion` that shows what was typed. */
export const PasswordFieldBox = styled('div')({ position: 'relative', display: 'flow-root' });
