/*
 * Draws a restaurant's menus in two layouts, one with menu buttons and file links, the other with
 * pill buttons under a heading. Both lists take their entries from `menuEntries` and hand each one
 * to an item component of their own. An entry without a primary menu becomes its missing text in
 * the first layout and nothing in the second. Where menus are shown to a guest without a cruise,
 * both lists end with the disclaimer.
 */
import { messages } from '~/messages/messages';
import type { Restaurant } from '~/state/types/dining';
import { styled } from '~/theme/styled';
import { PillLink, PillSelectButton } from '~/widgets/button/PillSelectButton';
import { FileLink } from '~/widgets/links/FileLink';
import { Stack } from '~/widgets/page/pageParts';
import { Text } from '~/widgets/Text';
import { Body2, Body3, H2 } from '~/widgets/typography/Typography';
import { MenuButton } from '../MenuButtons';
import { accessibleMenuHref, openMenuDocument } from '../menuDocuments';
import { type MenuEntry, menuEntries } from './menuEntries';

interface MenuListProps {
  restaurant: Restaurant;
  hasCruise: boolean;
}

const SampleMenuDisclaimer = () => (
  <Body3 italic>
    <Text message={messages.menuDisclaimer} />
  </Body3>
);

const RestaurantMenuItem = ({ entry }: { entry: MenuEntry }) => {
  const { primaryMenuUrl, accessibleMenuUrl } = entry;
  // The accessible menu is drawn only beside a primary one, so an entry with nothing but an
  // accessible menu still shows its missing text.
  if (!primaryMenuUrl) return <Body2>{entry.missingText}</Body2>;
  return (
    <Stack $gap="0.5rem">
      <MenuButton path={primaryMenuUrl} title={entry.buttonAltText}>
        {entry.menuName ?? entry.buttonAltText}
      </MenuButton>
      {accessibleMenuUrl && (
        <FileLink fileName={accessibleMenuHref(accessibleMenuUrl)}>{entry.accessibleAltText}</FileLink>
      )}
    </Stack>
  );
};

/** The menus of the classic layout. Only guests with a cruise are told that one is missing. */
export const RestaurantMenuList = ({ restaurant, hasCruise }: MenuListProps) => {
  // With a cruise each entry stays, so a meal without a menu can show its missing text. Without
  // one, only entries with a primary menu pass, and if none does, the disclaimer is left out too.
  const entries = menuEntries(restaurant, hasCruise).filter(entry => hasCruise || entry.primaryMenuUrl);
  if (entries.length === 0) return null;
  return (
    <Stack $gap="1rem">
      {entries.map(entry => (
        <RestaurantMenuItem key={entry.meal} entry={entry} />
      ))}
      {!hasCruise && <SampleMenuDisclaimer />}
    </Stack>
  );
};

const MenuLinkButtonRow = styled('div')({ display: 'flex', flexWrap: 'wrap', rowGap: '0.75rem' });

const RestaurantMenuLinks = ({ entry }: { entry: MenuEntry }) => {
  const { primaryMenuUrl, accessibleMenuUrl } = entry;
  if (!primaryMenuUrl) return null;
  return (
    <MenuLinkButtonRow>
      <PillSelectButton
        name={entry.menuName ?? entry.buttonAltText}
        title={entry.buttonAltText}
        customClickEvent={() => openMenuDocument(primaryMenuUrl)}
      />
      {accessibleMenuUrl && (
        <PillLink href={accessibleMenuHref(accessibleMenuUrl)} title={entry.accessibleAltText}>
          {entry.accessibleLinkText}
        </PillLink>
      )}
    </MenuLinkButtonRow>
  );
};

/** The menus of the venue layout. */
export const VenueMenuLinkList = ({ restaurant, hasCruise }: MenuListProps) => {
  const entries = menuEntries(restaurant, hasCruise);
  // One entry with a primary menu is enough for the section. With none, the heading would stand
  // above nothing.
  if (!entries.some(entry => entry.primaryMenuUrl)) return null;
  return (
    <Stack $gap="0.75rem">
      <H2 margin="0">
        <Text message={messages.menu} values={{ count: entries.length }} />
      </H2>
      {entries.map(entry => (
        <RestaurantMenuLinks key={entry.meal} entry={entry} />
      ))}
      {!hasCruise && <SampleMenuDisclaimer />}
    </Stack>
  );
};
