import { useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { requestAmenities } from '~/core/actions/ordering';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { appAmenities } from '~/state/ordering/ordering';
import type { Amenity } from '~/state/types/ordering';
import { styled } from '~/theme/styled';
import { SubmitButton } from '~/widgets/button/SubmitButton';
import { CollapsibleCategory } from '~/widgets/collapsibles/CollapsibleCategory';
import { CheckboxField } from '~/widgets/fields/CheckboxField';
import { SelectField } from '~/widgets/fields/SelectField';
import { Form } from '~/widgets/forms/Form';
import { FormError } from '~/widgets/forms/FormError';
import { useFormValues } from '~/widgets/forms/formState';
import { Text } from '~/widgets/Text';
import { PageHeading } from '~/widgets/typography/PageHeading';
import {
  AMENITY_HEADINGS,
  type AmenityKind,
  type AmenityValues,
  buildAmenityNote,
  offeredQuantities,
  quantityField,
  quantityOf,
  tickField,
} from '../amenities/amenityNote';
import { CenteredStack, SubmitPage, ViewOrdersButton } from '../orderParts';
import { IN_ROOM_CONFIRMATION_PATH } from '../paths';

const KINDS: readonly AmenityKind[] = ['pickup', 'delivery', 'service'];

const FORMS = {
  pickup: FORM_NAMES.PICKUP_AMENITIES,
  delivery: FORM_NAMES.DELIVERY_AMENITIES,
  service: FORM_NAMES.SERVICE_REQUEST_AMENITIES,
};

const Sections = styled('div')({ margin: '0 -1.5rem' });

/** The section lays its content out in several columns on wide screens. The form takes all of them. */
const FullWidth = styled('div')({ gridColumn: '1 / -1' });

const Row = styled('div')<{ $hasQuantity: boolean }>(({ $hasQuantity }) => ({
  display: 'grid',
  gridTemplateColumns: $hasQuantity ? '2fr 1fr' : '1fr',
  alignItems: 'center',
  minHeight: '52px',
  // The select fits into the row, so that ticking a checkbox does not move the rows below it.
  '&& select': { minHeight: '44px', margin: 0 },
  '& select + div': { height: '100%' },
}));

interface AmenitiesFormProps {
  kind: AmenityKind;
  list: readonly Amenity[];
  onSubmit(): void;
}

/** The checkboxes of one kind of request. Their values stay in the store when the section closes. */
const AmenitiesForm = ({ kind, list, onSubmit }: AmenitiesFormProps) => {
  const values = useFormValues<AmenityValues>(FORMS[kind]);
  return (
    <FullWidth>
      <Form form={FORMS[kind]} destroyOnUnmount={false} onSubmit={onSubmit}>
        {list.map(amenity => (
          <Row key={amenity.id} $hasQuantity={kind === 'delivery'}>
            <div>
              <CheckboxField name={tickField(amenity)} label={amenity.name} noMargin />
            </div>
            {kind === 'delivery' && Boolean(values[tickField(amenity)]) && (
              <SelectField
                name={quantityField(amenity)}
                displayMargin={false}
                aria-label={`${formatMessage(messages.orderQuantity)}: ${amenity.name}`}
                options={offeredQuantities(amenity).map(value => ({ label: value, value }))}
                format={() => quantityOf(amenity, values)}
              />
            )}
          </Row>
        ))}
      </Form>
    </FullWidth>
  );
};

/** The three sections of the stateroom request. Only the open section is sent. */
export const InRoomOrderingForm = () => {
  const dispatch = useDispatch();
  const lists = useSelector(appAmenities);
  const [openKind, setOpenKind] = useState<AmenityKind>();
  // Each empty submit remounts the error line, which scrolls it into view.
  const [emptySubmits, setEmptySubmits] = useState(0);
  const values = useFormValues<AmenityValues>(openKind ? FORMS[openKind] : FORM_NAMES.ORDERING);

  const submit = () => {
    const note = openKind && buildAmenityNote(openKind, lists?.[openKind] ?? [], values);
    if (!note) return setEmptySubmits(count => count + 1);
    dispatch(
      requestAmenities(note, IN_ROOM_CONFIRMATION_PATH, {
        deliveryBool: openKind === 'delivery',
        pickupBool: openKind === 'pickup',
        serviceRequestBool: openKind === 'service',
      }),
    );
  };

  return (
    <SubmitPage
      submitButton={
        <SubmitButton form={FORM_NAMES.ORDERING}>
          <Text message={messages.submitOrder} />
        </SubmitButton>
      }
    >
      <div>
        <PageHeading
          title={formatMessage(messages.justForYou)}
          subtitle={formatMessage(messages.orderingSubtitle)}
          margin={false}
        />
        {/* Forms must not nest, so this one stands beside the others and holds only the errors. An error outlives the
            form, because a short outage replaces it. */}
        <Form
          form={FORM_NAMES.ORDERING}
          destroyOnUnmount={false}
          isSubmittingAction={WAITING_KEYS.ORDER_AMENITIES}
          onSubmit={submit}
        >
          {emptySubmits > 0 && <FormError key={emptySubmits} error={messages.inRoomOrderingFormError} />}
        </Form>
        <Sections>
          {KINDS.map(kind => (
            <CollapsibleCategory
              key={kind}
              title={formatMessage(AMENITY_HEADINGS[kind])}
              open={kind === openKind}
              setOpen={() => setOpenKind(kind === openKind ? undefined : kind)}
              content={[
                <AmenitiesForm key={kind} kind={kind} list={lists?.[kind] ?? []} onSubmit={submit} />,
              ]}
            />
          ))}
        </Sections>
      </div>
      <CenteredStack>
        <ViewOrdersButton />
      </CenteredStack>
    </SubmitPage>
  );
};
