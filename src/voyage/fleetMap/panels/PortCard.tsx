import { useEffect, useState } from 'react';
import { parseDateUtc } from '~/core/helpers/dates';
import { logApp } from '~/core/log';
import type { Message } from '~/messages/types';
import type { FleetPort } from '~/state/types/fleet';
import { styled } from '~/theme/styled';
import { Divider } from '~/widgets/layout/Divider';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H3, PageTitle } from '~/widgets/typography/Typography';
import { Ornament, PanelCard } from './MapInfoPanel';

const Card = styled(PanelCard)({ padding: '1rem 5vw' });

const Description = styled(Body3)({ textAlign: 'justify', hyphens: 'auto', whiteSpace: 'pre-line' });

/** The port table is a quarter of a megabyte, so it loads only when a guest taps a ship. */
const usePortDescription = (portId?: string) => {
  const [ports, setPorts] = useState<typeof import('~/data/ports')>();
  useEffect(() => {
    import('~/data/ports').then(setPorts, error => logApp('The port table did not load', error));
  }, []);
  return ports?.getPortDescription(portId);
};

interface PortCardProps {
  port?: FleetPort;
  title: Message;
  timeLabel: Message;
}

export const PortCard = ({ port = {}, title, timeLabel }: PortCardProps) => {
  const description = usePortDescription(port.id);
  const time = parseDateUtc(String(port.departureTime ?? port.arrivalTime), 'yyyy-MM-dd HH:mm:ss');
  return (
    <Card>
      <PageTitle component="h2">
        <Text message={title} />
      </PageTitle>
      <H3 component="p">{port.name}</H3>
      {time.isValid && (
        <>
          <Ornament />
          <Body2 textTransform="uppercase">
            <Text message={timeLabel} />: {time.toFormat('h:mm a')}
          </Body2>
        </>
      )}
      {description && (
        <>
          <Divider margin="1rem auto" />
          <Description>{description}</Description>
        </>
      )}
    </Card>
  );
};
