import type { PortInfo } from '~/state/types/itinerary';
import { SanitizedHtml } from '~/widgets/typography/SanitizedHtml';
import { Body2, Body3, H1 } from '~/widgets/typography/Typography';
import { type DayKind, portFallbackImage, portImage } from './dayImages';
import { PortInfoLayout } from './PortInfoLayout';

/** The body of the dialog that describes a port. Its links lead to the public web site, so only their text is kept. */
export const PortInfoContent = ({ portInfo, dayInfo }: { portInfo: PortInfo; dayInfo: DayKind }) => {
  const { name, notes, imageUrl, longDescription } = portInfo.data;
  return (
    <PortInfoLayout image={portImage(imageUrl)} fallbackImage={portFallbackImage(dayInfo)}>
      <H1 margin="0">{name}</H1>
      {notes && <Body3 textTransform="uppercase">{notes}</Body3>}
      <Body2 component="div">
        <SanitizedHtml html={longDescription ?? ''} withoutLinks />
      </Body2>
    </PortInfoLayout>
  );
};
