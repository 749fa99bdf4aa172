import type { ComponentType, ReactNode } from 'react';
import { copyTextToClipboard } from '~/core/phone/clipboard';

interface ClipboardData {
  /** The media type of the value. */
  type: string;
  value: string;
}

/** What `render` or `component` receives beside its own props. */
interface CopyControl {
  text?: string;
  data?: ClipboardData | readonly ClipboardData[];
  copyText(): Promise<void>;
  copyData(): Promise<void>;
}

interface CopyToClipboardProps<OwnProps extends object> {
  text?: string;
  /** The same content in one or several media types. */
  data?: CopyControl['data'];
  onCopy?(): void;
  render?(control: CopyControl & OwnProps): ReactNode;
  component?: ComponentType<CopyControl & OwnProps>;
  children?: ReactNode;
}

const writeData = (data: ClipboardData | readonly ClipboardData[]) => {
  const items = [data].flat().map(({ type, value }) => [type, new Blob([value], { type })]);
  return navigator.clipboard.write([new ClipboardItem(Object.fromEntries(items))]);
};

/** A button that copies text or other data. `render` or `component` replaces the button. */
export const CopyToClipboard = <OwnProps extends object>({
  text,
  data,
  onCopy,
  render,
  component: Component,
  children,
  ...others
}: CopyToClipboardProps<OwnProps> & OwnProps) => {
  const copyText = async () => {
    if (text === undefined) throw new Error('Missing text or data and dataType prop.');
    await copyTextToClipboard(text);
    onCopy?.();
  };
  const copyData = async () => {
    if (data === undefined) return copyText();
    await writeData(data);
    onCopy?.();
  };
  const control = { text, data, copyText, copyData, ...others } as CopyControl & OwnProps;
  if (render) return render(control);
  if (Component) return <Component {...control} />;
  return (
    <button type="button" onClick={text === undefined ? copyData : copyText} {...others}>
      {children}
    </button>
  );
};
