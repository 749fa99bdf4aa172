/*
 * Builds the panel of a tapped ship: its photo, a framed block with name, statistics and position,
 * then a card for the departure port and one for the arrival port. The position and ports come
 * from the fleet data, the statistics from separately loaded facts, so the panel has to work
 * before those facts are there. The two port cards are the same component with different labels.
 */
import { getAnchorImageUrl } from '~/core/helpers/contentUrls';
import { SHIP_PHOTOS } from '~/data/screenImages';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { FleetPosition, ShipFacts } from '~/state/types/fleet';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { type IconDrawing, Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body3Bold, CTA, H1 } from '~/widgets/typography/Typography';
import { Coordinates, MapInfoPanel, Ornament, PanelColumn, PanelPicture } from './MapInfoPanel';
import { PortCard } from './PortCard';

/**
 * Wraps and centres, because tiles without a value drop out and the rest should still sit in the
 * middle.
 */
const Stats = styled('div')({
  display: 'flex',
  flexWrap: 'wrap',
  justifyContent: 'center',
  marginTop: '0.5rem',
});

const Tile = styled('div')({
  display: 'grid',
  justifyItems: 'center',
  width: '80px',
  minHeight: '85px',
  color: theme.primary,
});

interface ShipStatTileProps {
  Icon: IconDrawing;
  value?: number | string;
  label: Message;
}

/**
 * Tests `value` for truth, so 0 and an empty string hide the tile just as a missing value does.
 */
const ShipStatTile = ({ Icon, value, label }: ShipStatTileProps) =>
  value ? (
    <Tile>
      <Icon width={40} height={40} />
      <Body3Bold color="inherit">{value}</Body3Bold>
      <CTA color="inherit" fontSize={theme.typography.mobile.body4.size}>
        <Text message={label} />
      </CTA>
    </Tile>
  ) : null;

/**
 * A ship without loaded facts gets an empty object, which leaves out the tiles. A photo in
 * `SHIP_PHOTOS` wins over the image among the facts.
 */
export const ShipInfoPanel = ({ ship, facts = {} }: { ship: FleetPosition; facts?: ShipFacts }) => (
  <PanelColumn>
    <PanelPicture
      src={SHIP_PHOTOS[ship.shipCode] ?? getAnchorImageUrl({ src: facts.image })}
      alt={ship.shipName}
      $panelTop="20vh"
    />
    <MapInfoPanel>
      <H1 margin="0">{ship.shipName}</H1>
      <Ornament />
      <Stats>
        <ShipStatTile Icon={Icons.TotalGuests} value={facts.guests} label={messages.suitesOrGuests} />
        <ShipStatTile Icon={Icons.Length} value={facts.length} label={messages.length} />
        <ShipStatTile Icon={Icons.Width} value={facts.beam} label={messages.width} />
      </Stats>
      <Coordinates lat={ship.latitude} long={ship.longitude} />
    </MapInfoPanel>
    <PortCard port={ship.departurePort} title={messages.departureTitle} timeLabel={messages.departLabel} />
    <PortCard port={ship.arrivalPort} title={messages.arrivalTitle} timeLabel={messages.arrivalLabel} />
  </PanelColumn>
);
