/*
 * Shows a time, with an optional label before it, centred and in the light colour by default. The
 * string is shown as it comes: nothing here parses or formats it.
 */
import type { CSSProperties, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Body3 } from './Typography';

/**
 * The names tell the colour of the text, not of the ground: `DARK` gives black text.
 */
export const TIME_LABEL_LIGHT = 'LIGHT';
export const TIME_LABEL_DARK = 'DARK';

const Block = styled('div')({ margin: theme.time.margin });

const Prefix = styled('span')({ marginRight: '0.3rem', textTransform: theme.titleUppercaseTransform });

interface TimeLabelProps {
  dateTime: string;
  label?: ReactNode;
  align?: CSSProperties['textAlign'];
  type?: typeof TIME_LABEL_LIGHT | typeof TIME_LABEL_DARK;
}

export const TimeLabel = ({ dateTime, label, align = 'center', type = TIME_LABEL_LIGHT }: TimeLabelProps) => (
  <Block>
    <Body3 align={align} color={type === TIME_LABEL_DARK ? 'black' : 'light'}>
      {label && <Prefix>{label}</Prefix>}
      <time>{dateTime}</time>
    </Body3>
  </Block>
);
