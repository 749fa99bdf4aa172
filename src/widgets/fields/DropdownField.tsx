/*
 * Draws a native select inside the shared field wrapper and lays its own arrow over it. The props
 * are split in two: Field takes its part and hands back the id, the required flag and the ARIA
 * attributes. These are spread last on the select, so they win over whatever the caller passed.
 */
import type { ComponentProps, ReactNode, Ref } from 'react';
import { styled } from '~/theme/styled';
import { Icon } from '../icons/Icon';
import { Icons } from '../icons/Icons';
import { Field, type FieldProps, splitFieldProps } from './Field';
import {
  controlBase,
  type FieldLook,
  fieldLooks,
  overPicture,
  overPictureIcon,
  withoutLabel,
} from './fieldLooks';

interface ControlLook {
  $look: FieldLook;
  /**
   * Comes from Field: true if there is no label, or only one for screen readers.
   */
  $bare: boolean;
  $transparent?: boolean;
}

/**
 * The doubled `&&` raises the specificity, so the 40px kept free for the arrow hold against plain
 * padding in a look. The picture style has the same specificity and comes later, so it can still
 * replace them.
 */
const Control = styled('select')<ControlLook>(
  controlBase,
  { cursor: 'pointer', '&&': { paddingRight: '40px' } },
  ({ $look, $bare }) => [fieldLooks[$look], $bare && withoutLabel],
  ({ $transparent }) => $transparent && { '&&': overPicture },
);

const Box = styled('div')({ position: 'relative' });

/**
 * Clicks pass through the arrow to the select beneath it. The dimming rule uses `+`, so the arrow
 * must stay the element right after the select.
 */
const Chevron = styled('div')<{ $transparent?: boolean }>(({ $transparent }) => ({
  position: 'absolute',
  right: '1px',
  bottom: 0,
  width: $transparent ? '1.5rem' : '40px',
  height: $transparent ? '100%' : '55px',
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  pointerEvents: 'none',
  'select:disabled + &': { opacity: 0.4 },
  ...($transparent && overPictureIcon),
}));

export interface DropdownOption {
  /**
   * Needed only where two options share a value; otherwise the value is the key.
   */
  key?: string | number;
  value: string | number;
  title: ReactNode;
  disabled?: boolean;
}

export interface SelectProps extends FieldProps, Omit<ComponentProps<'select'>, keyof FieldProps | 'ref'> {
  /** Without it the children are the options. */
  options?: readonly DropdownOption[];
  /** The style for use over a picture. */
  transparent?: boolean;
  elementRef?: Ref<HTMLSelectElement>;
}

/** The shared implementation of Select and SelectField. */
export function DropdownField({
  look,
  options,
  transparent,
  elementRef,
  children,
  ...props
}: SelectProps & { look: FieldLook }) {
  const { fieldProps, controlProps } = splitFieldProps(props);
  return (
    <Field look={look} {...fieldProps}>
      {control => (
        <Box>
          <Control $look={look} $transparent={transparent} ref={elementRef} {...controlProps} {...control}>
            {options?.map(({ key, value, title, disabled }) => (
              <option key={key ?? value} value={value} disabled={disabled}>
                {title}
              </option>
            )) ?? children}
          </Control>
          <Chevron $transparent={transparent}>
            <Icon
              IconComponent={transparent ? <Icons.ChevDown /> : <Icons.Expanded />}
              color={transparent ? 'white' : 'tertiary'}
              width={transparent ? 20 : 12}
              height={transparent ? 20 : 12}
            />
          </Chevron>
        </Box>
      )}
    </Field>
  );
}
