/*
 * A gallery page with a link that runs a handler, and document links with and without the icon.
 */
import { AccessibleLink } from './AccessibleLink';
import { FileLink } from './FileLink';

export const Kinds = () => (
  <>
    <AccessibleLink callback={() => undefined}>Runs a handler</AccessibleLink>
    <FileLink fileName="menus/dinner.pdf">Tonight's dinner menu</FileLink>
    <FileLink fileName="menus/dinner.pdf" icon={false}>
      Without an icon
    </FileLink>
  </>
);
