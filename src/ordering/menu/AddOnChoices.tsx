/*
 * Draws a labelled group of toggle buttons for each active add-on category of a basket entry. A
 * press dispatches `addRemoveAddon` with the entry's address and the two positions, and the new
 * choice comes back through the `categories` prop, so nothing is kept here.
 */
import { memo } from 'react';
import { useDispatch } from 'react-redux';
import { addRemoveAddon, type EntryAddress } from '~/core/actions/ordering';
import type { AddOnCategory } from '~/state/types/ordering';
import { styled } from '~/theme/styled';
import { PillSelectButton } from '~/widgets/button/PillSelectButton';
import { Divider } from '~/widgets/layout/Divider';
import { Stack } from '~/widgets/page/pageParts';
import { Body2, H3 } from '~/widgets/typography/Typography';
import { addOnPrice } from '../basket/entries';
import { ItemPrice } from '../orderParts';

const Row = styled('div')({ display: 'flex', alignItems: 'center' });

/** The add-ons that are switched on. Hidden ones are skipped in place, because the positions count them too. */
export const AddOnChoices = memo(
  ({ categories, ...address }: EntryAddress & { categories?: readonly AddOnCategory[] }) => {
    // `memo` compares `venueId`, `itemId` and `categories` one by one, so typing in the notes
    // redraws this list just when the category array itself is replaced.
    const dispatch = useDispatch();
    // The indexes are those of the unfiltered arrays. With a hidden category first and a hidden
    // add-on first in the second one, the first visible button sends 1 and 1. Filtering before the
    // `map` would send 0 and 0 and so address the hidden add-on.
    return categories?.map(
      ({ id, name, active, addons = [] }, categoryIndex) =>
        active && (
          <Stack key={id} $gap="1rem" role="group" aria-label={name}>
            <H3 component="h2" margin="0">
              {name}
            </H3>
            {addons.map(
              (addOn, addOnIndex) =>
                addOn.active && (
                  <Row key={addOn.id}>
                    <PillSelectButton
                      name={addOn.name}
                      active={Boolean(addOn.selected)}
                      disableHoverColor
                      customClickEvent={() =>
                        dispatch(addRemoveAddon({ ...address, categoryIndex, addOnIndex }))
                      }
                    />
                    {addOnPrice(addOn) > 0 && (
                      <Body2 margin="0">
                        +(
                        <ItemPrice price={addOnPrice(addOn)} />)
                      </Body2>
                    )}
                  </Row>
                ),
            )}
            <Divider margin="0.5rem 0 0" />
          </Stack>
        ),
    );
  },
);
