/*
 * Lets the guest narrow the programme to one category. The chosen category lives in the store,
 * where the activity list reads it too, while the open state of the drawer is local. Choosing an
 * option dispatches the new category; the selector then returns it, and the bar, the drawer's
 * title and the marked option follow from that one value.
 */
import { Fragment, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { eventActivityFilterActions } from '~/core/actions/planner';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { activeEventCategory } from '~/state/voyage/activities';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { BottomDrawer } from '~/widgets/dialogs/BottomDrawer';
import { ControlLabel } from '~/widgets/fields/ControlLabel';
import { Radio } from '~/widgets/fields/Radio';
import { RadioGroup } from '~/widgets/fields/RadioGroup';
import { Icons } from '~/widgets/icons/Icons';
import { Divider } from '~/widgets/layout/Divider';
import { Body2 } from '~/widgets/typography/Typography';
import { EVENT_FILTER_OPTIONS } from './filterOptions';

/**
 * A real button across the full width, so the whole bar can be pressed and reached by keyboard.
 */
const Bar = styled('button')({
  ...bareButton,
  ...theme.outlined,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  width: '100%',
  minHeight: '44px',
  marginBottom: '0.5rem',
  padding: '0 0.75rem',
  borderStyle: 'solid',
  borderWidth: '1px',
  color: theme.primary,
});

/**
 * The selected look is spread last, so it overrides the plain values above it. The dollar sign
 * marks a prop that is for styling and is not meant to reach the DOM.
 */
const Option = styled(ControlLabel)<{ $isSelected: boolean }>(({ $isSelected }) => ({
  justifyContent: 'space-between',
  minHeight: '46px',
  margin: 0,
  paddingLeft: '1rem',
  border: '1px solid transparent',
  ...($isSelected && { ...theme.outlined, background: theme.sectionBackground }),
}));

/** The bar that names the chosen category, and the drawer in which the guest chooses another. */
export const ActivityFilter = () => {
  const dispatch = useDispatch();
  // There is no local copy of the choice, so the radio group cannot disagree with the list that is
  // being filtered.
  const category = useSelector(activeEventCategory);
  const [isOpen, setIsOpen] = useState(false);
  // The same text names the bar, the drawer and the radio group, so a screen reader announces the
  // current category in all three places.
  const title = formatMessage(messages.filterType, {
    filterType: formatMessage(EVENT_FILTER_OPTIONS[category].label),
  });
  // Choosing an option does not close the drawer: the change handler dispatches the category and
  // leaves the open state alone. The guest sees the mark move and closes the drawer through its
  // own close handler. Options appear in the key order of EVENT_FILTER_OPTIONS, so reordering that
  // table reorders the list, and the divider sets SHOW_ALL apart from the real categories.
  return (
    <>
      <Bar type="button" aria-haspopup="dialog" onClick={() => setIsOpen(true)}>
        <Body2 component="span" color="secondary" textTransform="capitalize">
          {title}
        </Body2>
        <Icons.Filter width={24} height={24} />
      </Bar>
      <BottomDrawer drawerTitle={title} isOpen={isOpen} onCloseHandler={() => setIsOpen(false)}>
        <RadioGroup
          aria-label={title}
          value={category}
          onChange={(_event, value) => dispatch(eventActivityFilterActions.setFilter(value))}
        >
          {Object.entries(EVENT_FILTER_OPTIONS).map(([value, { icon, label }]) => {
            // The capital letter matters: JSX would take a lower-case name for an HTML element.
            // The category's icon takes the place of the usual radio mark when the option is
            // checked.
            const Mark = Icons[icon];
            return (
              <Fragment key={value}>
                <Option
                  $isSelected={value === category}
                  value={value}
                  labelPlacement="start"
                  control={<Radio checkedIcon={<Mark width={24} height={24} />} />}
                  label={
                    <Body2 component="span" color="secondary" textTransform="capitalize">
                      {formatMessage(label)}
                    </Body2>
                  }
                />
                {value === 'SHOW_ALL' && <Divider margin="0.5rem 0" />}
              </Fragment>
            );
          })}
        </RadioGroup>
      </BottomDrawer>
    </>
  );
};
