/*
 * Lays out a picture beside a pressable area with a title, a text and an action label. The whole
 * area is one MUI button, so the texts inside are rendered as spans: headings and paragraphs are
 * not valid in a button. The picture lies outside it and does not react to a press.
 */
import { CardActionArea } from '@mui/material';
import type { ReactNode } from 'react';
import { BACKGROUND_IMAGES } from '~/data/images';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { backgroundImage } from '../media/backgroundImage';
import { CutText, cutTo } from '../typography/CutText';
import { Body1, Body3, H5 } from '../typography/Typography';
import { Card } from './Card';
import { growingLength } from './growingLength';

const { devices, horizontalCard } = theme;

const height = growingLength(horizontalCard.size.min, horizontalCard.size.max);
const spacing = growingLength('0.5rem', '1rem');

/**
 * The first column is derived from the height to keep the picture at 4:3: a card 120px high gets a
 * picture 160px wide. Both must use the same `height`.
 */
const Surface = styled(Card)({
  display: 'grid',
  gridTemplateColumns: `calc(${height} * 4 / 3) 1fr`,
  height,
});

/** The brand's picture lies behind as the fallback for a missing or broken picture. */
const pictures = (address?: string) =>
  [address, BACKGROUND_IMAGES.background].filter(src => src !== undefined).map(backgroundImage);

/**
 * `backgroundImage` has to come after `background`, because the shorthand resets the image. The
 * position makes this the box that `Veil` fills.
 */
const Picture = styled('div')<{ $src?: string }>(({ $src }) => ({
  position: 'relative',
  background: `${theme.spa.bookingCard.background} center / cover no-repeat`,
  backgroundImage: pictures($src).join(', '),
}));

const Veil = styled('div')({
  position: 'absolute',
  inset: 0,
  display: 'flex',
  flexDirection: 'column',
  alignItems: 'center',
  justifyContent: 'center',
  padding: '1rem',
  background: 'rgba(0, 0, 0, 0.7)',
  textAlign: 'center',
});

/**
 * The title takes the whole first row. The action label has no `gridArea` of its own; it lands in
 * the `action` cell because that is the only one left free.
 */
const ActionArea = styled(CardActionArea)({
  display: 'grid',
  gridTemplateAreas: '"title title" "content action"',
  gridTemplateColumns: '1fr auto',
  alignContent: 'space-between',
  alignItems: 'end',
  gap: spacing,
  height: '100%',
  padding: spacing,
});

const Title = styled(CutText)({
  gridArea: 'title',
  ...cutTo(1),
  [`@media ${devices.mobileL}`]: cutTo(2),
});

/**
 * Where several of these media queries match, the last one wins, so they must stay in order from
 * the narrowest device to the widest.
 */
const Content = styled(CutText)({
  gridArea: 'content',
  // On the smallest phones the card is too low for a second line.
  ...cutTo(1),
  [`@media ${devices.mobileM}`]: cutTo(2),
  [`@media ${devices.tablet}`]: cutTo(5),
  [`@media ${devices.laptop}`]: cutTo(6),
});

interface HorizontalCardProps {
  image: { src?: string };
  title: ReactNode;
  /**
   * When it is missing, the empty element still holds its cell, which keeps the action label on
   * the right.
   */
  content?: ReactNode;
  /** Handles a press anywhere beside the picture. */
  action: { label?: ReactNode; onClick?(): void };
  /** Content over the darkened picture. */
  overlayContent?: ReactNode;
}

/** A card with the picture on the left and the text on the right. */
export const HorizontalCard = ({ image, title, content, action, overlayContent }: HorizontalCardProps) => (
  <Surface raised>
    <Picture $src={image.src}>
      {overlayContent && (
        <Veil>
          <Body1 color="white">{overlayContent}</Body1>
        </Veil>
      )}
    </Picture>
    <ActionArea onClick={action.onClick}>
      <Title>
        <H5 component="span" margin="0" fontWeight={400}>
          {title}
        </H5>
      </Title>
      <Content>
        <Body3 component="span" color="secondary">
          {content}
        </Body3>
      </Content>
      {action.label && (
        <Body3 component="span" color="link">
          {action.label}
        </Body3>
      )}
    </ActionArea>
  </Surface>
);
