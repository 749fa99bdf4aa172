/*
 * Draws a pressable picture with a caption whose look depends on the fleet. Styles that differ go
 * through `byFleet`, and a fleet that is not listed there gets no value of its own. `Frame` fills
 * its cell and is the positioned box over which the caption of QEL and JEX lies, while the caption
 * of VOQ stays in the flow below the picture. `Tile` accepts one address or a list and flattens
 * both to a list, so a single address simply has no fallback.
 */
import type { ComponentProps, ReactNode } from 'react';
import { byFleet } from '~/theme/fleetChoice';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { AccessibleLink } from '../links/AccessibleLink';
import { LazyPicture } from '../media/LazyPicture';
import { Body3 } from '../typography/Typography';

const Frame = styled(AccessibleLink)({
  display: 'block',
  position: 'relative',
  width: '100%',
  height: '100%',
  border: byFleet({ VOQ: `1px solid ${theme.secondary}` }),
  padding: byFleet({ VOQ: '0.6rem' }),
  cursor: 'pointer',
  fontFamily: theme.typography.bookFontFamily,
  textDecoration: 'none',
});

/**
 * Percentage padding is measured against the width of the containing block, so 200px of width
 * reserve 160px of height before the picture has loaded.
 */
const Picture = styled(LazyPicture)({ paddingTop: '80%' });

/** Two fleets lay the title over the picture, one puts it below. */
const Caption = styled('div')({
  position: byFleet({ QEL: 'absolute', JEX: 'absolute' }),
  bottom: 0,
  left: 0,
  width: '100%',
  padding: '6px',
  background: theme.backgroundColorPrimary,
  color: theme.labelColorPrimary,
  fontSize: theme.typography.mobile.body1.size,
  lineHeight: theme.typography.mobile.body1.lineHeight,
  opacity: byFleet({ QEL: 0.8, JEX: 0.8 }),
  textAlign: byFleet({ QEL: 'right', VOQ: 'center', JEX: 'right' }),
  fontFamily: byFleet({ VOQ: theme.typography.defaultFontFamily }),
  fontWeight: byFleet({ VOQ: 400 }),
} as object);

interface TileProps {
  /** Of two pictures, the second shows when the first fails to load. */
  backgroundImage: string | readonly string[];
  tileTitle: string;
  tileTitleSecondLine?: ReactNode;
  clickHandler: ComponentProps<typeof AccessibleLink>['callback'];
}

/** A picture with a title, as wide as its cell. */
export const Tile = ({
  backgroundImage: images,
  tileTitle,
  tileTitleSecondLine,
  clickHandler,
}: TileProps) => (
  <Frame callback={clickHandler}>
    <Picture src={[images].flat()[0]} fallbackSrc={[images].flat()[1]} data-x-automate={tileTitle} />
    <Caption>
      <span className="tile-title">{tileTitle}</span>
      {tileTitleSecondLine && (
        <Body3 color="inherit" italic>
          {tileTitleSecondLine}
        </Body3>
      )}
    </Caption>
  </Frame>
);
