import { useSelector } from 'react-redux';
import { messages } from '~/messages/messages';
import { cruise101 } from '~/state/app';
import type { PortInfo } from '~/state/types/itinerary';
import { Text } from '~/widgets/Text';
import { Body2, H1 } from '~/widgets/typography/Typography';
import { type DayKind, portFallbackImage, portImage } from '../../../ports/dayImages';
import { PortInfoLayout } from '../../../ports/PortInfoLayout';
import { Cruise101Accordion } from './Cruise101Accordion';

/** The editors' practical tips, under the picture of today's port. */
export const Cruise101Content = ({ dayInfo = {}, portInfo }: { dayInfo?: DayKind; portInfo?: PortInfo }) => (
  <PortInfoLayout image={portImage(portInfo?.data.imageUrl)} fallbackImage={portFallbackImage(dayInfo)}>
    <H1 align="center" margin="0">
      <Text message={messages.cruise101Title} />
    </H1>
    <Body2 align="center" color="darkGray">
      <Text message={messages.cruise101Description} />
    </Body2>
    <Cruise101Accordion sections={useSelector(cruise101) ?? []} />
  </PortInfoLayout>
);
