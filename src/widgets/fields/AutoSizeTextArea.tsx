/*
 * Styles MUI's growing text area with the theme and sets defaults for its length and its one to
 * fifteen rows. The caller's props are spread last, so each default can be overridden.
 */
import { TextareaAutosize, type TextareaAutosizeProps } from '@mui/material';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';

const { typography } = theme;

/**
 * Resizing by hand is off, since the height follows the content.
 */
const Area = styled(TextareaAutosize)({
  display: 'block',
  width: '100%',
  resize: 'none',
  padding: '10px 0 10px 10px',
  border: `1px solid ${theme.borderColor}`,
  borderRadius: '5px',
  fontFamily: typography.lightFontFamily,
  fontWeight: 400,
  fontSize: typography.mobile.body2.size,
  lineHeight: typography.mobile.body1.lineHeight,
});

/** A text area that grows with its content, for short messages. */
export const AutoSizeTextArea = (props: TextareaAutosizeProps) => (
  <Area
    autoComplete="off"
    maxLength={280}
    minLength={1}
    minRows={1}
    maxRows={15}
    name="Textarea Input"
    placeholder="Type text here"
    {...props}
  />
);
