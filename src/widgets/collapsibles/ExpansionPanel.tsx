import { Collapse } from '@mui/material';
import type { AriaRole, ReactNode } from 'react';
import { bareButton } from '~/theme/bareButton';
import { styled } from '~/theme/styled';
import { Card } from '../cards/Card';
import { useToggle } from '../hooks/useToggle';

const Surface = styled(Card)({ marginBottom: '15px', position: 'relative' });

/** Lies under the whole panel and takes every tap that is not meant for a button or a link on it. */
const Toggle = styled('button')({
  ...bareButton,
  position: 'absolute',
  inset: 0,
  width: '100%',
  '&&:focus': { outlineOffset: '-4px' },
});

const Content = styled('div')({
  position: 'relative',
  pointerEvents: 'none',
  '& :is(a, button, input, select, textarea)': { pointerEvents: 'auto' },
});

const Summary = styled('div')({ padding: '0 8px' });

const Details = styled('div')({ padding: '0 16px 8px' });

interface ExpansionPanelProps {
  /** Names the button that opens the panel. The summary would also name it after the buttons that it holds. */
  name: string;
  summary: ReactNode;
  details?: ReactNode;
  role?: AriaRole;
}

/** A card that opens when it is tapped, and closes again. */
export const ExpansionPanel = ({ name, summary, details, role }: ExpansionPanelProps) => {
  const [isOpen, toggle] = useToggle();
  return (
    <Surface role={role}>
      {details && <Toggle type="button" aria-expanded={isOpen} aria-label={name} onClick={toggle} />}
      <Content>
        <Summary>{summary}</Summary>
        {details && (
          <Collapse in={isOpen} timeout="auto" unmountOnExit>
            <Details>{details}</Details>
          </Collapse>
        )}
      </Content>
    </Surface>
  );
};
