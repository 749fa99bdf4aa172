/*
 * Places a heading and an optional action above the content of a section. The action's fuller name
 * joins its label and the section's title with a space, so that several links with the same label
 * can be told apart.
 */
import type { ReactNode } from 'react';
import { titleCase } from '~/core/helpers/text';
import { H5 } from '../typography/Typography';
import { type SectionAction, SectionHeaderAction } from './SectionHeaderAction';
import { SectionLayout } from './SectionLayout';

interface SectionProps {
  /**
   * Only a title that is a non-empty string becomes part of the action's name. An element is still
   * shown as the heading.
   */
  title?: ReactNode;
  /**
   * Without it, an empty object takes its place, and the header shows no link.
   */
  action?: SectionAction;
  children?: ReactNode;
}

/** A titled section of a page, such as a row of tiles. */
export const Section = ({ title = '', action = {}, children }: SectionProps) => (
  <SectionLayout>
    <SectionLayout.Header>
      <H5 component="h2" margin="0" style={{ textWrap: 'balance' }}>
        {title}
      </H5>
      <SectionHeaderAction
        title={[action.label, title]
          .flatMap(text => (text && typeof text === 'string' ? titleCase(text) : []))
          .join(' ')}
        {...action}
      />
    </SectionLayout.Header>
    <SectionLayout.Content>{children}</SectionLayout.Content>
  </SectionLayout>
);
