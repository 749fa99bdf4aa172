/*
 * Stacks two contents in one card, the lower on a darker ground, with an optional ribbon before
 * them. What looks like one frame is two open ones that meet where the halves touch.
 */
import type { ElementType, ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Card } from './Card';
import { CardRibbon, type CardRibbonProps } from './CardRibbon';

const OuterCard = styled(Card)({ overflow: 'visible', margin: '1rem 0', textAlign: 'center' });

/**
 * There is no padding at the bottom, and none at the top of the lower half, so that the side lines
 * of the two frames join without a gap.
 */
const Upper = styled('div')({ background: theme.white, borderRadius: '4px 4px 0 0', padding: '1rem 1rem 0' });

const Lower = styled('div')({
  background: theme.insetBorderColor,
  borderRadius: '0 0 4px 4px',
  padding: '0 1rem 1rem',
});

/**
 * Each frame is drawn in the background colour of the other half.
 */
const UpperFrame = styled('div')({
  border: `1px solid ${theme.insetBorderColor}`,
  borderBottom: 0,
  padding: '1rem',
});

const LowerFrame = styled('div')({ border: `1px solid ${theme.white}`, borderTop: 0, padding: '1rem' });

interface SplitBannerCardProps {
  /**
   * Without a banner there is no ribbon, and `component` has no effect.
   */
  banner?: Pick<CardRibbonProps, 'label' | 'type'>;
  /** The element of the ribbon's label. */
  component?: ElementType;
  upper: ReactNode;
  lower: ReactNode;
}

/** A `BannerCard` whose lower part has a darker background, inside one frame. */
export const SplitBannerCard = ({ banner, component, upper, lower }: SplitBannerCardProps) => (
  <OuterCard>
    {banner && <CardRibbon component={component} {...banner} />}
    <Upper>
      <UpperFrame>{upper}</UpperFrame>
    </Upper>
    <Lower>
      <LowerFrame>{lower}</LowerFrame>
    </Lower>
  </OuterCard>
);
