import type { ReactElement } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import type { SpaTreatment } from '~/state/types/spa';
import { styled } from '~/theme/styled';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Icons } from '~/widgets/icons/Icons';
import { DetailGridItem, DetailsDescriptionGrid } from '~/widgets/info/DetailGridItem';
import { Flex } from '~/widgets/layout/Flex';
import { ShowAtBreakpoint } from '~/widgets/layout/ShowAtBreakpoint';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { HtmlDescription, PhoneActionBar } from '~/widgets/page/pageParts';
import { TabSelector } from '~/widgets/tabs/TabSelector';
import { Body2, H2 } from '~/widgets/typography/Typography';
import { VenueLayout } from '~/widgets/venue/VenueLayout';
import { VenueSheet } from '~/widgets/venue/VenueSheet';
import { spaPath } from '../addresses';
import { useRouteTreatment, useTreatmentsLoad } from '../hooks';
import { durationText, pictureLayers, priceText, SpaNotFound } from '../parts';
import { isBookingOffered } from '../selectors';

const PlainText = styled(Body2)({ whiteSpace: 'pre-line' });

const Fact = ({ icon, title, value }: { icon: ReactElement; title: Message; value: string | undefined }) => (
  <DetailGridItem>
    <DetailGridItem.Icon IconComponent={icon} />
    <DetailGridItem.Title>{formatMessage(title)}</DetailGridItem.Title>
    <DetailGridItem.Subtitle>{value}</DetailGridItem.Subtitle>
  </DetailGridItem>
);

const SpaTreatmentOverview = ({
  treatment,
  isPreCruise,
}: {
  treatment: SpaTreatment;
  isPreCruise: boolean;
}) => (
  <DetailsDescriptionGrid>
    <DetailsDescriptionGrid.Details>
      <Fact
        icon={<Icons.Price />}
        title={messages.price}
        value={priceText(treatment, isPreCruise) ?? treatment.price}
      />
      {treatment.duration && (
        <Fact icon={<Icons.Duration />} title={messages.duration} value={durationText(treatment)} />
      )}
    </DetailsDescriptionGrid.Details>
    <DetailsDescriptionGrid.Description>
      {treatment.description.map(html => (
        <HtmlDescription key={html} html={html} />
      ))}
    </DetailsDescriptionGrid.Description>
  </DetailsDescriptionGrid>
);

const tabsOf = (treatment: SpaTreatment, isPreCruise: boolean) => [
  {
    id: 'overview',
    title: formatMessage(messages.detailsOverviewTabTitle),
    content: <SpaTreatmentOverview treatment={treatment} isPreCruise={isPreCruise} />,
  },
  {
    id: 'howToBook-contractTerms',
    title: formatMessage(isPreCruise ? messages.contractTermsTabTitle : messages.howToBookTabTitle),
    content: (
      <PlainText>
        {(isPreCruise ? treatment.contractTerms : treatment.howToBook) ||
          formatMessage(messages.noAdditionalTreatmentDetails)}
      </PlainText>
    ),
  },
];

export function SpaTreatmentDetailScreen() {
  const dispatch = useDispatch();
  const lookup = useRouteTreatment();
  const { treatment, category, serviceGroup, image, isPreCruise, isLoading } = lookup;
  const canBook = useSelector(isBookingOffered);
  useTreatmentsLoad(lookup);
  usePageTitle(treatment?.name, category?.title, messages.browseSpaCatalog);
  if (!treatment) return <SpaNotFound {...lookup} />;

  const label = formatMessage(messages.bookNow);
  const button = canBook && (
    <Button
      type="button"
      kind={BUTTON_KINDS.PRIMARY_CTA}
      aria-label={[label, treatment.name, treatment.duration].filter(Boolean).join(': ')}
      onClick={() => dispatch(navigatePush(spaPath(serviceGroup, treatment.id, 'book')))}
    >
      {label}
    </Button>
  );
  return (
    <>
      <LoadingOverlay display={isLoading} />
      {!isLoading && (
        <VenueLayout
          key={treatment.id}
          height="45vh"
          pictures={pictureLayers(image)}
          footer={button && <PhoneActionBar>{button}</PhoneActionBar>}
        >
          <VenueSheet>
            <H2 component="h1" color="secondary" margin="0 0 0.5rem">
              {treatment.name}
            </H2>
            <TabSelector tabOptions={tabsOf(treatment, isPreCruise)} selectionFollowsFocus />
            <ShowAtBreakpoint breakpoint="TABLET">
              <Flex justifyContent="center">{button}</Flex>
            </ShowAtBreakpoint>
          </VenueSheet>
        </VenueLayout>
      )}
    </>
  );
}
