/*
 * Frames its content twice, with an outer card that carries the margins and an inset that draws
 * the border. Props other than the banner, its element and the margins go to the inset, so
 * `padding` and `children` apply inside the frame.
 */
import type { ComponentProps, CSSProperties, ElementType } from 'react';
import { styled, styleProps } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Card } from './Card';
import { CardRibbon, type CardRibbonProps } from './CardRibbon';

interface Margins {
  marginTop?: CSSProperties['marginTop'];
  marginBottom?: CSSProperties['marginBottom'];
}

/**
 * The overflow is visible because the ribbon sticks out above the top edge and would be cut off
 * otherwise. Each margin falls back to 1rem by itself, so setting one leaves the other at its
 * default.
 */
const OuterCard = styled(Card)<{ $margins: Margins }>(
  ({ $margins: { marginTop = '1rem', marginBottom = '1rem' } }) => ({
    overflow: 'visible',
    padding: '1rem',
    textAlign: 'center',
    marginTop,
    marginBottom,
  }),
);

const Inset = styled(
  'div',
  styleProps('padding'),
)<{ padding?: CSSProperties['padding'] }>(({ padding = '1rem' }) => ({
  border: `1px solid ${theme.insetBorderColor}`,
  padding,
}));

interface BannerCardProps extends ComponentProps<typeof Inset> {
  banner?: Pick<CardRibbonProps, 'label' | 'type'>;
  /** The element of the ribbon's label. */
  component?: ElementType;
  outerWrapper?: Margins;
}

/** A card with an inner frame and, on its edge, a ribbon. */
export const BannerCard = ({ banner, component, outerWrapper = {}, ...insetProps }: BannerCardProps) => (
  <OuterCard $margins={outerWrapper}>
    {banner && <CardRibbon component={component} {...banner} />}
    <Inset {...insetProps} />
  </OuterCard>
);
