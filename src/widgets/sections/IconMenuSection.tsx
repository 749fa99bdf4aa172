/*
 * Turns the description of a menu into a titled section with a sideways row of icon tiles. The
 * title and the action go on to the section as they are, while each item becomes the props of one
 * tile.
 */
import type { ReactNode } from 'react';
import { titleCase } from '~/core/helpers/text';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { HorizontalScroll } from '../scroll/HorizontalScroll';
import { IconTile, type IconTileProps } from './IconTile';
import { Section } from './Section';
import type { SectionAction } from './SectionHeaderAction';

interface IconMenu {
  title?: ReactNode;
  action?: SectionAction;
  /**
   * The label has to be a string here, although a tile takes any node, because it is also inserted
   * into the message that names the tile for screen readers.
   */
  items: readonly (Omit<IconTileProps, 'aria-label' | 'label'> & { label: string })[];
}

/** A section with a row of icon links. */
export const IconMenuSection = ({ menu: { title, action, items } }: { menu: IconMenu }) => (
  <Section title={title} action={action}>
    <HorizontalScroll
      data={items}
      renderItem={({ item }) => (
        <IconTile aria-label={titleCase(formatMessage(messages.viewItem, { item: item.label }))} {...item} />
      )}
    />
  </Section>
);
