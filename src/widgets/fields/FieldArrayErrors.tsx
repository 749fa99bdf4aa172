import { Fragment, type ReactNode } from 'react';
import { FieldArray, type WrappedFieldArrayProps } from 'redux-form';
import { Body3 } from '../typography/Typography';
import { Wording } from '../Wording';
import { FieldMessage } from './FieldMessage';

interface MemberListProps<Member> {
  /** Called with the name under which the form keeps the member: `guests[0]`. */
  renderField(name: string, index: number, member: Member): ReactNode;
}

function MemberList<Member>({
  fields,
  meta: { dirty, error, submitFailed },
  renderField,
}: MemberListProps<Member> & WrappedFieldArrayProps<Member>) {
  return (
    <>
      {fields.map((name, index) => (
        <Fragment key={name}>{renderField(name, index, fields.get(index))}</Fragment>
      ))}
      <div aria-live="polite">
        {error && (dirty || submitFailed) && (
          <FieldMessage tabIndex={-1} data-list-error>
            <Body3 component="span" color="error">
              <Wording text={error} />
            </Body3>
          </FieldMessage>
        )}
      </div>
    </>
  );
}

interface FieldArrayErrorsProps<Member> extends MemberListProps<Member> {
  name: string;
}

/** Renders a redux-form field array: its members, and below them the error of the array as a whole. */
export const FieldArrayErrors = <Member,>(props: FieldArrayErrorsProps<Member>) => (
  <FieldArray<MemberListProps<Member>, Member> {...props} component={MemberList} rerenderOnEveryChange />
);
