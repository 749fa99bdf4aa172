import { defaultStyles, JsonView } from 'react-json-view-lite';
import 'react-json-view-lite/dist/index.css';
import { styled } from '~/theme/styled';

const Frame = styled('div')({
  color: 'black',
  fontFamily: 'monospace',
  fontSize: '13px',
  overflowWrap: 'anywhere',
  '& > [role=tree]': { borderRadius: '4px', padding: '0.25rem 0', lineHeight: 1.9 },
  '& [role=button]': { padding: '0.25rem' },
  '& [role=treeitem]': { paddingRight: 0 },
  '& [role=group]': { paddingLeft: 0 },
});

// JsonView resets every branch when it gets another function, so these two are constants.
const openNothing = () => false;
const openRoot = (level: number) => level === 0;

interface TreeViewerProps {
  data: object;
  /** The tree's name for screen readers. */
  label: string;
  /** Shows the label as the name of the root too. */
  showsLabel?: boolean;
  /** Starts with the first level open. */
  isOpen?: boolean;
}

/** Shows an object as an expandable tree. A closed branch is not rendered. */
export const TreeViewer = ({ data, label, showsLabel = false, isOpen = false }: TreeViewerProps) => (
  <Frame>
    <JsonView
      aria-label={label}
      data={showsLabel ? { [label]: data } : data}
      compactTopLevel={showsLabel}
      shouldExpandNode={isOpen ? openRoot : openNothing}
      style={defaultStyles}
      clickToExpandNode
    />
  </Frame>
);
