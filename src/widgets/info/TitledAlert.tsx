/*
 * Wraps MUI's alert with the app's colours and spacing, and puts an optional title above the text.
 * `look` chooses the colours from severity and variant, `Box` applies them, and `TitledAlert`
 * passes its remaining props on to `Box`.
 */
import { Alert } from '@mui/material';
import type { ComponentProps, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body1, Body3 } from '../typography/Typography';

const { systemColors: system } = theme;

/**
 * Pale is the background of the standard variant; strong fills the filled one and draws the border
 * of the outlined one. Warning has no entry, so `look` has to deal with it before it reads this
 * table.
 */
const colors = {
  error: { pale: system.lightRed, strong: system.red },
  info: { pale: theme.lightGray, strong: system.darkGray },
  success: { pale: system.lightGreen, strong: system.green },
};

type Variant = 'standard' | 'filled' | 'outlined';

const look = (severity: keyof typeof colors | 'warning', variant: Variant) => {
  // Warnings keep MUI's own colours, except for a text that is hard to read on its orange.
  if (severity === 'warning') return variant === 'filled' ? { color: theme.black } : {};
  const own = colors[severity];
  if (variant === 'filled') return { background: own.strong, color: theme.white };
  return variant === 'outlined'
    ? { borderColor: own.strong, color: theme.black }
    : { background: own.pale, color: theme.black };
};

/**
 * The defaults match MUI's own, because this function sees the props as the caller gave them. An
 * undefined radius leaves MUI's corners as they are.
 */
const Box = styled(Alert)(({ severity = 'success', variant = 'standard', square }) => ({
  ...look(severity, variant as Variant),
  gap: '1rem',
  padding: '20px',
  borderRadius: square ? 0 : undefined,
  '& .MuiAlert-icon': { margin: 0, padding: 0 },
  '& .MuiAlert-message': {
    display: 'flex',
    flexDirection: 'column',
    justifyContent: 'center',
    gap: '0.75rem',
    padding: 0,
  },
}));

/**
 * The HTML `title` attribute takes a string, so it is left out here to let the title be any React
 * node.
 */
interface TitledAlertProps extends Omit<ComponentProps<typeof Box>, 'title'> {
  title?: ReactNode;
}

/** An alert with a title, for an outcome or a warning. */
export const TitledAlert = ({ title, children, ...boxProps }: TitledAlertProps) => (
  <Box {...boxProps}>
    {title && (
      <Body1 bold color="inherit">
        {title}
      </Body1>
    )}
    <Body3 component="div" color="inherit">
      {children}
    </Body3>
  </Box>
);
