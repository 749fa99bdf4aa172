import { FormHelperText, type FormHelperTextProps } from '@mui/material';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const Message = styled(FormHelperText)({
  '&.Mui-error': { color: theme.errorColor, marginTop: '4px' },
}) as typeof FormHelperText;

/** The line under a control; give it an `id` for the control's `aria-describedby`. */
export const FieldMessage = (props: FormHelperTextProps) => <Message component="div" {...props} />;
