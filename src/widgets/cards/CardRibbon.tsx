import type { ElementType, ReactNode } from 'react';
import { mirror } from '~/core/constants/mirror';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Label } from '../typography/Typography';

export const BANNER_TYPES = mirror('PRIMARY', 'SECONDARY', 'TERTIARY');

export type BannerType = keyof typeof BANNER_TYPES;

const { primary, secondary, tertiary, padding } = theme.cardBanner;

const looks = { PRIMARY: primary, SECONDARY: secondary, TERTIARY: tertiary };

/** The shadow is on a wrapper, because the ribbon's clipped ends would also clip its own shadow. */
const Shadow = styled('div')({
  position: 'absolute',
  top: '-15px',
  left: '50%',
  transform: 'translateX(-50%)',
  filter: 'drop-shadow(0 0 8px rgba(0, 0, 0, 0.3))',
});

const Ribbon = styled('div')<{ $look: (typeof looks)[BannerType] }>(({ $look }) => ({
  display: 'inline-block',
  minWidth: '140px',
  padding,
  background: $look.background,
  color: $look.text,
  clipPath: 'polygon(0 0, 100% 0, calc(100% - 10px) 50%, 100% 100%, 0 100%, 10px 50%)',
  textAlign: 'center',
  whiteSpace: 'nowrap',
}));

export interface CardRibbonProps {
  label: ReactNode;
  type?: BannerType;
  /** The element of the label, for a card whose ribbon is its heading. */
  component?: ElementType;
}

/** A ribbon on the top edge of a card. The card must not hide its overflow. */
export const CardRibbon = ({ label, type = 'PRIMARY', component = 'span' }: CardRibbonProps) => (
  <Shadow>
    <Ribbon $look={looks[type] ?? looks.PRIMARY}>
      <Label component={component} color="inherit" margin="0" textTransform="uppercase">
        {label}
      </Label>
    </Ribbon>
  </Shadow>
);
