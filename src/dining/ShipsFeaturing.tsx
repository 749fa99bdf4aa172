import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { PlainList } from '~/widgets/lists/PlainList';
import { Text } from '~/widgets/Text';
import { Body2, H2, H5 } from '~/widgets/typography/Typography';

const TwoColumnGrid = styled(PlainList)({
  display: 'grid',
  gridTemplateColumns: '50% 50%',
  rowGap: '0.25rem',
});

interface ShipsFeaturingProps {
  name: string | undefined;
  ships: readonly string[] | undefined;
  /** The classic restaurant layout has a small, upper-case heading. */
  isClassic?: boolean;
}

/** The ships that have a restaurant or a lounge, for guests without a cruise. */
export const ShipsFeaturing = ({ name, ships, isClassic }: ShipsFeaturingProps) => {
  if (!ships?.length) return null;
  const Heading = isClassic ? H5 : H2;
  return (
    <section>
      <Heading component="h2" margin="0 0 0.5rem" textTransform={isClassic ? 'uppercase' : undefined}>
        <Text message={messages.shipsFeaturing} values={{ name }} />
      </Heading>
      <TwoColumnGrid>
        {ships.map(ship => (
          <Body2 key={ship} component="li">
            {ship.replace(/^ms /, '')}
          </Body2>
        ))}
      </TwoColumnGrid>
    </section>
  );
};
