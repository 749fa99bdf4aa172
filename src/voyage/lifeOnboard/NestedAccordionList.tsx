/*
 * Draws a tree of sections as nested accordion groups by rendering itself inside each section's
 * details. The sections bring their own render functions, so this code knows nothing about the
 * entries. The recursion ends at a section without `sections`, where the default empty list yields
 * a group with no children.
 */
import type { ComponentProps, ReactNode } from 'react';
import { AccordionGroup } from '~/widgets/collapsibles/AccordionGroup';

type GroupProps = Omit<ComponentProps<typeof AccordionGroup>, 'children'>;

export interface AccordionSection<Entry> {
  /**
   * Serves as React key and accordion id, so it must differ between siblings and stay the same
   * across refreshes.
   */
  id: string;
  summary?: string;
  /**
   * An empty list still keeps the section in view, but `renderDetails` is not called for it. A
   * section is left out only when `details` and `sections` are both undefined.
   */
  details?: readonly Entry[];
  sections?: readonly AccordionSection<Entry>[];
  /** The look of the group that holds `sections`. */
  accordion?: GroupProps;
  renderSummary(section: AccordionSection<Entry>): ReactNode;
  renderDetails(section: AccordionSection<Entry>): ReactNode;
}

type NestedAccordionListProps<Entry> = Pick<AccordionSection<Entry>, 'accordion' | 'sections'>;

/** Accordions within accordions, one open at a time on each level. */
export const NestedAccordionList = <Entry,>({
  accordion,
  sections = [],
}: NestedAccordionListProps<Entry>) => (
  <AccordionGroup {...accordion}>
    {sections
      .filter(section => section.details || section.sections)
      .map(section => (
        <AccordionGroup.Accordion
          key={section.id}
          id={section.id}
          summary={section.renderSummary(section)}
          details={
            <>
              {Boolean(section.details?.length) && section.renderDetails(section)}
              <NestedAccordionList accordion={section.accordion} sections={section.sections} />
            </>
          }
        />
      ))}
  </AccordionGroup>
);
