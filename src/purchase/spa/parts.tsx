/** Small pieces that several spa screens share. */
import { useDispatch } from 'react-redux';
import { navigateReplace } from '~/core/actions/navigation';
import { formatPrice } from '~/core/helpers/numbers';
import { priceOf } from '~/core/helpers/priceTexts';
import { BACKGROUND_IMAGES } from '~/data/images';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { PurchaseImage } from '~/state/types/purchase';
import type { SpaTreatment } from '~/state/types/spa';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { coveringImage } from '~/widgets/media/backgroundImage';
import { PageBody } from '~/widgets/page/PageBody';
import { Body1 } from '~/widgets/typography/Typography';
import { MissingDataPage } from '../MissingDataPage';
import { spaPath } from './addresses';
import type { useRouteCategory } from './hooks';

/** From front to back: a picture that is missing or fails to load lets the next one show. */
export const pictureLayers = ({ src, fallbackSource }: PurchaseImage) =>
  [src, fallbackSource, BACKGROUND_IMAGES.background].filter(Boolean);

export const SpaPicture = styled('span')<{ $image: PurchaseImage }>(({ $image }) => ({
  display: 'block',
  background: pictureLayers($image).map(coveringImage).join(', '),
  backgroundColor: theme.spa.catalogCard.background,
}));

/**
 * "From $120.00" before sailing, otherwise "$120.00". Undefined for a price in words, also for one such as "$60 per 25
 * min", which its amount alone would misstate.
 */
export const priceText = ({ price }: SpaTreatment, isPreCruise: boolean) => {
  const hasWords = /[a-z]/i.test(String(price).replace(/USD|per person/i, ''));
  const amount = hasWords ? undefined : priceOf(price);
  const message = isPreCruise ? messages.preCruiseSpaPricePrefix : messages.cruiseSpaPricePrefix;
  return amount === undefined ? undefined : formatMessage(message, { price: formatPrice(amount) });
};

export const durationText = ({ duration }: SpaTreatment) =>
  duration && formatMessage(messages.durationValueMinutes, { duration: Number(duration) });

const Notice = styled('div')({
  display: 'grid',
  justifyItems: 'center',
  gap: '1.5rem',
  padding: '3rem 1.5rem',
});

/** Replaces a screen whose category or treatment is missing. Only a load that succeeded reads as "not found". */
export function SpaNotFound({ hasFailed, retry, ...lookup }: ReturnType<typeof useRouteCategory>) {
  const dispatch = useDispatch();
  const isLoading = lookup.isLoading || lookup.isLoadingCatalog;
  if (isLoading || hasFailed) return <MissingDataPage isLoading={isLoading} retry={retry} />;
  return (
    <PageBody>
      <Notice>
        <Body1 align="center">{formatMessage(messages.spaItemNotFound)}</Body1>
        <Button
          type="button"
          kind={BUTTON_KINDS.SECONDARY_CTA}
          onClick={() => dispatch(navigateReplace(spaPath()))}
        >
          {formatMessage(messages.categoryCatalogHeader)}
        </Button>
      </Notice>
    </PageBody>
  );
}
