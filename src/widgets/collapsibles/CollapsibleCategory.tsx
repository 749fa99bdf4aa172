/*
 * Shows a title row with a grid of tiles that unfolds below it. The caller decides what is open: a
 * press only reports the title, whether the category is open or closed, and `open` comes back as a
 * prop. The tiles are in the document only while the category is open or closing.
 */
import { Collapse } from '@mui/material';
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import { Divider } from '../layout/Divider';
import { TileGrid } from '../layout/TileGrid';
import { CollapsibleRow, SidePadding } from './CollapsibleRow';

const Section = styled('div')<{ $open: boolean }>(({ $open }) => ({
  background: $open ? theme.sectionBackground : theme.white,
}));

interface CollapsibleCategoryProps {
  /**
   * Also identifies the category in `setOpen`, so categories that share a handler need different
   * titles.
   */
  title: string;
  content: readonly ReactNode[];
  open: boolean;
  /** Called with the title of the pressed category. */
  setOpen(title: string): void;
}

/** A category of things to choose from; one without content cannot be opened. */
export const CollapsibleCategory = ({ title, content, open, setOpen }: CollapsibleCategoryProps) => {
  // An empty category has no chevron, and its disabled button never calls `setOpen`.
  const isEmpty = content.length === 0;
  const icon = open
    ? { IconComponent: <Icons.ChevUp />, color: 'tertiary' }
    : { IconComponent: <Icons.ChevDown />, color: 'lightGrey' };
  return (
    <Section $open={open}>
      <CollapsibleRow
        title={title}
        color={open ? 'primary' : 'tertiary'}
        open={open}
        icon={isEmpty ? undefined : icon}
        disabled={isEmpty}
        onClick={() => setOpen(title)}
      />
      <Divider color={theme.white} />
      <Collapse in={open} timeout="auto" unmountOnExit>
        <SidePadding>
          <TileGrid margin="1rem">{content}</TileGrid>
        </SidePadding>
      </Collapse>
    </Section>
  );
};
