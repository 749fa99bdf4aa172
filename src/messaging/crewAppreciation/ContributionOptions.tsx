/*
 * Offers the contribution choices as a radio group of tiles. The choice isn't held here: picking a
 * tile dispatches its value to the crew appreciation form, and the parent has to pass the new
 * value back as the selected one before a tile changes its look. The custom tile also has an
 * amount field, which is mounted only while that tile is selected.
 */
import type { ReactNode } from 'react';
import { useDispatch } from 'react-redux';
import type { ContributionOption } from '~/core/actions/crewAppreciation';
import { changeFormField } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { formatMoney } from '~/core/helpers/numbers';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Radio } from '~/widgets/fields/Radio';
import { TextField } from '~/widgets/fields/TextField';
import { Text } from '~/widgets/Text';
import { Body2Bold, Body3, Body3Bold } from '~/widgets/typography/Typography';
import { type ContributionValues, toAmountText } from './contribution';

const Tiles = styled('div')({ display: 'grid', gap: '0.75rem', margin: '1.25rem 0' });

/**
 * The padding belongs to the label and not to the tile, so a tap near the text still picks the
 * option. The amount field lies below the label, so a tap on it doesn't count as a tap on the
 * radio.
 */
const Tile = styled('div')<{ $isSelected: boolean }>(({ $isSelected }) => ({
  border: `1px solid ${$isSelected ? theme.primary : theme.borderColor}`,
  borderRadius: '8px',
  background: $isSelected ? theme.sectionBackground : theme.white,
  '& > label': {
    display: 'flex',
    alignItems: 'flex-start',
    padding: '0.875rem 1rem 0.875rem 0',
    cursor: 'pointer',
  },
  '& > label > :last-child': { display: 'grid', gap: '2px' },
}));

/**
 * The dollar sign is drawn over the input and never becomes part of the typed value. Its line
 * height equals the input's height of 48px, which centres it, so the two have to change together.
 */
const AmountBox = styled('div')({
  position: 'relative',
  margin: '0 1rem 0.75rem 54px',
  '& input': { height: '48px', minHeight: 0, margin: 0, textAlign: 'right' },
  '&::before': { content: '"$"', position: 'absolute', zIndex: 1, left: '15px', lineHeight: '48px' },
});

/** The field would otherwise appear behind the summary, which covers the lower part of the screen. */
const bringIntoView = (box: HTMLElement | null) => box?.scrollIntoView({ block: 'center' });

/**
 * Mounting this runs the ref, which scrolls the box to the middle. The ref function is defined
 * outside the component and stays the same between renders, so typing doesn't scroll the screen
 * again.
 */
const CustomContributionField = () => (
  <AmountBox ref={bringIntoView}>
    <TextField<ContributionValues>
      name="customAmount"
      label="custom contribution"
      showLabel={false}
      displayMargin={false}
      inputMode="decimal"
      autoComplete="off"
      clean={toAmountText}
    />
  </AmountBox>
);

interface TileProps {
  value: ContributionOption;
  selected: ContributionOption;
  title?: Message;
  description?: Message;
  /** A bold line under the description. */
  extra?: string;
  /** Shown while the tile is selected. */
  children?: ReactNode;
}

/**
 * The test id follows the title's text: "Adjust Out" gives option-adjust-out. Rewording a title
 * therefore changes the id.
 */
const ContributionOptionTile = ({ value, selected, title, description, extra, children }: TileProps) => {
  const dispatch = useDispatch();
  // Ties the label to its radio, so each value may appear in one tile only.
  const id = `crew-appreciation-${value}`;
  return (
    <Tile
      $isSelected={value === selected}
      className={value === selected ? 'tile-selection selected' : 'tile-selection'}
      data-testid={`option-${formatMessage(title).toLowerCase().replaceAll(' ', '-')}`}
    >
      <label htmlFor={id}>
        <Radio
          id={id}
          name="crewAppreciation"
          checked={value === selected}
          onChange={() => dispatch(changeFormField(FORM_NAMES.CREW_APPRECIATION, 'crewAppreciation', value))}
        />
        <span>
          <Body2Bold component="span" color="secondary">
            {titleCase(formatMessage(title))}
          </Body2Bold>
          <Body3 component="span">
            <Text message={description} />
          </Body3>
          {extra && <Body3Bold component="span">{extra}</Body3Bold>}
        </span>
      </label>
      {value === selected && children}
    </Tile>
  );
};

interface ContributionOptionsProps {
  selected: ContributionOption;
  /**
   * Dollars per person and day. The standard tile multiplies it by the days alone: a rate of 16
   * for 7 days shows 112.
   */
  rate: number;
  days: number;
}

export const ContributionOptions = ({ selected, rate, days }: ContributionOptionsProps) => (
  <Tiles role="radiogroup" aria-label={formatMessage(messages.crewAppreciation)}>
    <ContributionOptionTile
      value="standard"
      selected={selected}
      title={messages.crewAppreciationAdjustIn}
      description={messages.crewAppreciationDisclaimer}
      extra={`${formatMoney(rate, '$')} daily per person = ${formatMoney(rate * days, '$')}`}
    />
    <ContributionOptionTile
      value="custom"
      selected={selected}
      title={messages.crewAppreciationSelectYourOwn}
      description={messages.crewAppreciationContributionCharge}
    >
      <CustomContributionField />
    </ContributionOptionTile>
    <ContributionOptionTile
      value="none"
      selected={selected}
      title={messages.crewAppreciationAdjustOut}
      description={messages.crewAppreciationAdjustOutDescription}
    />
  </Tiles>
);
