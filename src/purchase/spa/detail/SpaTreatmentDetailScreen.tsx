/*
 * Shows one treatment in full, with its pictures, a heading, two tabs and, where it is offered,
 * the way to its booking. The lookup from the route drives both the load and the page. The
 * selectors for the offer and for booking are separate, so a treatment can show its pre-cruise
 * price and terms without a booking button.
 */
import { useDispatch, useSelector } from 'react-redux';
import { navigatePush } from '~/core/actions/navigation';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { showsSpaOffer } from '~/state/purchase/spa';
import type { SpaTreatment } from '~/state/types/spa';
import { styled } from '~/theme/styled';
import { usePageTitle } from '~/widgets/hooks/usePageTitle';
import { Icons } from '~/widgets/icons/Icons';
import { DetailsDescriptionGrid } from '~/widgets/info/DetailGridItem';
import { LoadingOverlay } from '~/widgets/overlays/LoadingOverlay';
import { HtmlDescription } from '~/widgets/page/pageParts';
import { Body2 } from '~/widgets/typography/Typography';
import { VenueHeading } from '~/widgets/venue/VenueHeading';
import { DetailFact } from '../../DetailFact';
import { DetailPage } from '../../DetailPage';
import { spaPath } from '../addresses';
import { useRouteTreatment, useTreatmentsLoad } from '../hooks';
import { durationText, pictureLayers, priceText, SpaNotFound } from '../parts';
import { isBookingOffered } from '../selectors';

/**
 * Keeps the line breaks of the terms and hints, which are shown as plain text and not read as
 * HTML.
 */
const PlainText = styled(Body2)({ whiteSpace: 'pre-line' });

/**
 * Where priceText gives nothing, the treatment's own price is shown as it stands. A missing
 * duration leaves out its whole entry.
 */
const SpaTreatmentOverview = ({
  treatment,
  isPreCruise,
}: {
  treatment: SpaTreatment;
  isPreCruise: boolean;
}) => (
  <DetailsDescriptionGrid>
    <DetailsDescriptionGrid.Details>
      <DetailFact icon={<Icons.Price />} title={messages.price}>
        {priceText(treatment, isPreCruise) ?? treatment.price}
      </DetailFact>
      {treatment.duration && (
        <DetailFact icon={<Icons.Duration />} title={messages.duration}>
          {durationText(treatment)}
        </DetailFact>
      )}
    </DetailsDescriptionGrid.Details>
    <DetailsDescriptionGrid.Description>
      {treatment.description.map(html => (
        <HtmlDescription key={html} html={html} />
      ))}
    </DetailsDescriptionGrid.Description>
  </DetailsDescriptionGrid>
);

/**
 * The title and the text of the second tab hang on the same test, so they cannot disagree. Terms
 * that are loaded but empty still count as terms: the title stays that of the terms, and the text
 * falls back to the message that there are no further details.
 */
const tabsOf = (treatment: SpaTreatment, isPreCruise: boolean) => {
  // Before sailing, the terms are unknown until the shop's list of treatments has loaded.
  const showsTerms = isPreCruise && treatment.contractTerms !== undefined;
  return [
    {
      id: 'overview',
      title: messages.detailsOverviewTabTitle,
      content: <SpaTreatmentOverview treatment={treatment} isPreCruise={isPreCruise} />,
    },
    {
      id: 'howToBook-contractTerms',
      title: showsTerms ? messages.contractTermsTabTitle : messages.howToBookTabTitle,
      content: (
        <PlainText>
          {(showsTerms ? treatment.contractTerms : treatment.howToBook) ||
            formatMessage(messages.noAdditionalTreatmentDetails)}
        </PlainText>
      ),
    },
  ];
};

/**
 * The hooks run before the early return, so their order is the same whether or not the treatment
 * is found. SpaNotFound gets the whole lookup, with its loading state.
 */
export function SpaTreatmentDetailScreen() {
  const dispatch = useDispatch();
  const lookup = useRouteTreatment();
  const { treatment, category, serviceGroup, image, isLoading } = lookup;
  const isPreCruise = useSelector(showsSpaOffer);
  const canBook = useSelector(isBookingOffered);
  useTreatmentsLoad(lookup);
  usePageTitle(treatment?.name, category?.title, messages.browseSpaCatalog);
  if (!treatment) return <SpaNotFound {...lookup} />;

  const booking = {
    subject: [treatment.name, treatment.duration],
    onClick: () => dispatch(navigatePush(spaPath(serviceGroup, treatment.id, 'book'))),
  };
  // The page mounts only when loading is over. The key makes React build a new DetailPage for
  // another treatment, so that no state inside it carries over.
  return (
    <>
      <LoadingOverlay display={isLoading} />
      {!isLoading && (
        <DetailPage
          key={treatment.id}
          pictures={pictureLayers(image)}
          heading={<VenueHeading title={treatment.name} />}
          tabs={tabsOf(treatment, isPreCruise)}
          booking={canBook ? booking : undefined}
        />
      )}
    </>
  );
}
