/*
 * Gives Material UI's accordion the app's colours and spacing, with a summary that is dark or
 * light. It keeps no open state of its own: `AccordionGroup` clones each member with `expanded`
 * and `onChange`, and these reach the section among the remaining props.
 */
import {
  AccordionDetails,
  AccordionSummary,
  Accordion as MuiAccordion,
  type AccordionProps as MuiAccordionProps,
} from '@mui/material';
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Divider } from '../layout/Divider';

/**
 * Material UI sets an open accordion apart with margins and draws a line above each. Both are
 * removed here, so that neighbours keep their distance when one opens.
 */
const Section = styled(MuiAccordion)<{ $dense: boolean }>(({ $dense }) => ({
  width: '100%',
  '&, &.Mui-expanded': { margin: 0 },
  '&:not(:first-of-type)': { marginTop: $dense ? 0 : '0.5rem' },
  '&::before': { display: 'none' },
}));

/**
 * Material UI makes the summary taller when it opens. The doubled `&&` outranks that rule and
 * keeps it at 48px.
 */
const Summary = styled(AccordionSummary)<{ $dark: boolean }>(({ $dark }) => ({
  background: $dark ? theme.background : theme.white,
  color: $dark ? theme.white : theme.background,
  padding: '0 0.25rem 0 1rem',
  '&&.Mui-expanded': { minHeight: '48px' },
  '& .MuiAccordionSummary-content.Mui-expanded': { margin: '12px 0' },
  '& .MuiAccordionSummary-expandIconWrapper': { color: 'inherit' },
}));

const Details = styled(AccordionDetails)({ display: 'block', padding: 0 });

const arrow = <Icon IconComponent={<Icons.ChevDown />} width="2.5rem" height="2.5rem" padding="0.6rem" />;

export interface AccordionProps extends Omit<MuiAccordionProps, 'children'> {
  /**
   * The group's key for this member, so it must be unique there. It also yields the ids of the
   * parts: 'pool' gives 'pool-header' and 'pool-content'.
   */
  id: string;
  summary: ReactNode;
  details: ReactNode;
  dark?: boolean;
  /** Removes the space between it and its neighbours. */
  dense?: boolean;
  /** Adds a divider above it. */
  divider?: boolean;
  expandIcon?: ReactNode;
}

/** A member of an `AccordionGroup`, which opens and closes it. */
export const Accordion = ({
  id,
  summary,
  details,
  dark = false,
  dense = false,
  divider = false,
  expandIcon = arrow,
  ...sectionProps
}: AccordionProps) => (
  <>
    {divider && <Divider width="90%" margin="0 auto" />}
    <Section id={id} $dense={dense} {...sectionProps}>
      <Summary id={`${id}-header`} aria-controls={`${id}-content`} expandIcon={expandIcon} $dark={dark}>
        {summary}
      </Summary>
      <Details>{details}</Details>
    </Section>
  </>
);
