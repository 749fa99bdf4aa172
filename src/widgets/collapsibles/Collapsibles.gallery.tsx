/*
 * Shows the folding widgets with sample content. The list and the group keep their open members
 * themselves, so those examples only name the ones open at first. The sections and categories are
 * controlled, so their examples hold the open title in state.
 */
import { useState } from 'react';
import { Icons } from '../icons/Icons';
import { EventRow } from '../lists/EventRow';
import { Body2 } from '../typography/Typography';
import { AccordionGroup } from './AccordionGroup';
import { AccordionItem } from './AccordionItem';
import { AccordionList } from './AccordionList';
import { CollapsibleCategory } from './CollapsibleCategory';
import { CollapsibleListItem } from './CollapsibleListItem';
import { ExpansionPanel } from './ExpansionPanel';

const answer = <Body2 margin="0.75rem 0">Breakfast is served from 7 to 10 in the Upper Dining Room.</Body2>;

/**
 * Indexes count from 0: the outer list starts with 'Food and drinks' open, the inner one with its
 * second question. Each list has its own state, so `singleSelect` on the outer one does not limit
 * the inner one.
 */
export const Questions = () => (
  <AccordionList singleSelect defaultSelectedIndex={0}>
    <AccordionItem label="Food and drinks" headingLevel={2}>
      <AccordionList defaultSelectedIndex={[1]}>
        <AccordionItem label="Where do I get breakfast?" headingLevel={3} nested>
          {answer}
        </AccordionItem>
        <AccordionItem label="What can I order to my stateroom in the middle of the night?" nested>
          {answer}
        </AccordionItem>
      </AccordionList>
    </AccordionItem>
    <AccordionItem label="Safety" headingLevel={2}>
      {answer}
    </AccordionItem>
  </AccordionList>
);

const { Accordion } = AccordionGroup;

/**
 * The outer group is keyed by id and opens 'deck' first. Its `dark` reaches only its direct
 * members; the inner group, passed as `details`, keeps the light look. There `multiSelect` lets
 * 'pool' and 'sport' be open together.
 */
export const Groups = () => (
  <>
    <AccordionGroup dark defaultExpanded="deck">
      <Accordion
        id="deck"
        summary="On deck"
        details={
          <AccordionGroup dense divider multiSelect>
            <Accordion id="pool" summary="Pools" details={answer} />
            <Accordion id="sport" summary="Sport" details={answer} />
          </AccordionGroup>
        }
      />
      <Accordion id="shops" summary="Shops" details={answer} />
    </AccordionGroup>
  </>
);

const event = (
  <EventRow
    time="8:00 pm"
    name="An evening of piano music"
    eventButton={{ type: 'REMOVE', label: 'Remove An evening of piano music' }}
  />
);

/**
 * The same summary with and without details.
 */
export const Panels = () => (
  <>
    <ExpansionPanel name="An evening of piano music" summary={event} details={answer} />
    <ExpansionPanel name="An evening of piano music" summary={event} />
  </>
);

/**
 * A single title is stored, so at most one section is open. While the second one is open, its
 * chevron gives way to a pencil that is a separate button, and the title still closes the section.
 */
export const Sections = () => {
  const [open, setOpen] = useState('Contact info');
  // With 'Contact info' open, pressing it closes it, and pressing 'Emergency contact' opens that
  // one in its place.
  const flip = (title: string) => () => setOpen(open === title ? '' : title);
  return (
    <>
      <CollapsibleListItem title="Contact info" open={open === 'Contact info'} onClick={flip('Contact info')}>
        {answer}
      </CollapsibleListItem>
      <CollapsibleListItem
        title="Emergency contact"
        open={open === 'Emergency contact'}
        onClick={flip('Emergency contact')}
        iconClose={{ IconComponent: <Icons.Pencil />, onClick: () => undefined, label: 'edit' }}
        collapseProps={{ lightBackground: true }}
      >
        {answer}
      </CollapsibleListItem>
    </>
  );
};

/**
 * The category hands back its title, and the handler here compares it with the open one to close
 * or switch. 'Nothing today' has no content, so its row is disabled and its `setOpen` is not
 * called.
 */
export const Categories = () => {
  const [open, setOpen] = useState('Pick up');
  return (
    <>
      {['Pick up', 'Delivery'].map(title => (
        <CollapsibleCategory
          key={title}
          title={title}
          open={open === title}
          setOpen={pressed => setOpen(open === pressed ? '' : pressed)}
          content={[<Body2 key="pillow">Pillow</Body2>, <Body2 key="towel">Towel</Body2>]}
        />
      ))}
      <CollapsibleCategory title="Nothing today" open={false} setOpen={setOpen} content={[]} />
    </>
  );
};
