/*
 * Builds a list section from a title row and a body that unfolds below it. The caller owns `open`
 * and reacts to `onClick`. The icon is a chevron unless the caller replaces parts of it, and
 * further props can be sent to the row's button and to the collapse.
 */
import { Collapse } from '@mui/material';
import { Children, type ComponentProps, type ReactNode } from 'react';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icons } from '../icons/Icons';
import { Divider } from '../layout/Divider';
import { CollapsibleRow, type RowButtonProps, type RowIcon, SidePadding } from './CollapsibleRow';

const Section = styled('div')<{ $open: boolean }>(({ $open }) => ({
  background: $open ? theme.sectionBackground : theme.white,
}));

/**
 * By default the body has the same background as the open section around it.
 */
const Body = styled(Collapse)<{ $light: boolean }>(({ $light }) => ({
  background: $light ? theme.white : theme.sectionBackground,
}));

const Content = styled('div')({ padding: '0 1rem 1rem' });

interface CollapsibleListItemProps {
  title: ReactNode;
  open: boolean;
  /** A press on the title row. */
  onClick?: RowButtonProps['onClick'];
  children?: ReactNode;
  /** Replaces the chevron while the item is closed. */
  iconOpen?: Partial<RowIcon>;
  /** Replaces the chevron while it is open. */
  iconClose?: Partial<RowIcon>;
  /**
   * Spread last on the row, so an `onClick` in here replaces the item's own.
   */
  listItemProps?: RowButtonProps;
  /**
   * These come after the item's own settings and can override them, `timeout` for example.
   */
  collapseProps?: ComponentProps<typeof Collapse> & { lightBackground?: boolean };
}

/** A section that expands below its title. Without content it renders nothing. */
export const CollapsibleListItem = ({
  title,
  open,
  onClick,
  children,
  ...props
}: CollapsibleListItemProps) => {
  // `toArray` drops null, undefined and booleans, so a child such as `{condition && <Form />}`
  // counts as no content while the condition is false.
  if (Children.toArray(children).length === 0) return null;
  // `lightBackground` is no prop of `Collapse`, so it is taken out before the rest is passed on.
  const { lightBackground = false, ...collapseProps } = props.collapseProps ?? {};
  // The caller's icon is merged field by field: one that brings just `IconComponent` keeps the
  // colour and label set here. The row uses the label only if the icon has an `onClick` of its
  // own.
  const icon = open
    ? {
        IconComponent: <Icons.ChevUp />,
        color: theme.nestedListIcon.close,
        label: formatMessage(messages.close),
        ...props.iconClose,
      }
    : {
        IconComponent: <Icons.ChevDown />,
        color: theme.nestedListIcon.open,
        label: formatMessage(messages.edit),
        ...props.iconOpen,
      };
  return (
    <Section $open={open}>
      <CollapsibleRow
        title={title}
        color="secondary"
        open={open}
        icon={icon}
        onClick={onClick}
        {...props.listItemProps}
      />
      <Body $light={lightBackground} in={open} timeout="auto" unmountOnExit {...collapseProps}>
        <SidePadding>
          <Divider color={theme.white} />
          <Content>{children}</Content>
        </SidePadding>
      </Body>
    </Section>
  );
};
