/*
 * Renders a heading with a button that folds its content in and out, in a coloured look or a plain
 * one for nested items. `AccordionList` holds the open state and sets `expanded` and
 * `onLabelClick` on its direct children by cloning. The item reports a press and waits for new
 * props.
 */
import { Collapse } from '@mui/material';
import type { ReactNode } from 'react';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { H5 } from '../typography/Typography';

interface ItemLook {
  $nested: boolean;
}

const line = `1px solid ${theme.borderColor}`;

const Container = styled('div')<ItemLook>(({ $nested }) => ({ marginBottom: $nested ? 0 : '0.3rem' }));

/**
 * The arrow turns by the button's `aria-expanded`, so the picture and the state told to screen
 * readers come from one value.
 */
const SummaryButton = styled('button')<ItemLook>(({ $nested }) => ({
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'space-between',
  gap: '1rem',
  width: '100%',
  padding: '0.8rem 1rem',
  background: $nested ? theme.white : theme.primary,
  border: 'none',
  borderBottom: $nested ? line : undefined,
  color: 'inherit',
  cursor: 'pointer',
  font: 'inherit',
  letterSpacing: 'inherit',
  textAlign: 'left',
  '& .accordion-icon': { display: 'block', flexShrink: 0, transition: 'transform 0.2s ease-in' },
  '&[aria-expanded=true] .accordion-icon': { transform: 'rotate(180deg)' },
}));

const Details = styled('div')<ItemLook>(({ $nested }) => ({
  borderBottom: $nested ? line : undefined,
  paddingLeft: '1rem',
}));

export interface AccordionItemProps {
  label: ReactNode;
  /**
   * Changes only the element, for a correct outline of the page: 2 gives an `h2` that is still
   * styled by `H5`.
   */
  headingLevel?: 1 | 2 | 3 | 4 | 5 | 6;
  /** The item stands inside another one. */
  nested?: boolean;
  /** Set by the `AccordionList` around it, like `onLabelClick`. */
  expanded?: boolean;
  onLabelClick?(): void;
  children?: ReactNode;
}

/**
 * Outside a list and without `expanded` the item stays closed. Closed content is unmounted once
 * the 300ms animation ends, so any state held in the children is lost and starts afresh at the
 * next opening.
 */
export const AccordionItem = ({
  label,
  headingLevel = 5,
  nested = false,
  expanded = false,
  onLabelClick,
  children,
}: AccordionItemProps) => (
  <Container $nested={nested}>
    <H5 component={`h${headingLevel}`} margin="0" color={nested ? 'secondary' : 'white'}>
      <SummaryButton type="button" aria-expanded={expanded} onClick={onLabelClick} $nested={nested}>
        {label}
        <Icon
          className="accordion-icon"
          IconComponent={<Icons.Expanded />}
          color={nested ? 'primary' : 'white'}
          width={18}
          height={18}
          square
        />
      </SummaryButton>
    </H5>
    <Collapse in={expanded} timeout={{ enter: 400, exit: 300 }} unmountOnExit>
      <Details $nested={nested}>{children}</Details>
    </Collapse>
  </Container>
);
