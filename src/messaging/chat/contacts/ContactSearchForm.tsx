/*
 * Draws the form that searches for new contacts, with a clear button over the end of the input and
 * a submit button beside it. Submitting a text starts a search, while submitting an empty field
 * does the same as the clear button. The typed text lives in the form state and not in this
 * component, so clearing has to go through an action.
 */
import { useEffect, useRef } from 'react';
import { useDispatch } from 'react-redux';
import { clearChatSearch, startSearchChatUsers } from '~/core/actions/chat';
import { clearFormField } from '~/core/actions/forms';
import { FORM_NAMES } from '~/core/constants/forms';
import { WAITING_KEYS } from '~/core/constants/waiting';
import { formatMessage } from '~/messages/format';
import { messages } from '~/messages/messages';
import type { Message } from '~/messages/types';
import { SAFE_AREA } from '~/theme/safeArea';
import { styled } from '~/theme/styled';
import { theme } from '~/theme/theme';
import { Button } from '~/widgets/button/Button';
import { BUTTON_KINDS } from '~/widgets/button/kinds';
import { TextField } from '~/widgets/fields/TextField';
import { Form } from '~/widgets/forms/Form';
import { useFormValues } from '~/widgets/forms/formState';
import { Icons } from '~/widgets/icons/Icons';
import { Text } from '~/widgets/Text';
import { Body3Bold } from '~/widgets/typography/Typography';

/**
 * The value may be absent, so an untouched field and an emptied one both count as no search.
 */
interface SearchValues {
  search?: string;
}

/**
 * The form, the hook that reads it and the action that clears it must all use this name, or the
 * clear button would follow a different form.
 */
const FORM = FORM_NAMES.SEARCH_CHAT_USERS;
const INPUT_ID = 'guest-search';

/**
 * The wrapper receives focus from code and is no tab stop, so it shows no outline.
 */
const Wrapper = styled('div')({
  maxWidth: '720px',
  margin: '0 auto',
  padding: `0 calc(0.5rem + ${SAFE_AREA.right}) 0.75rem calc(1rem + ${SAFE_AREA.left})`,
  '&&:focus': { outline: 'none' },
});

/**
 * The right padding equals the width of the clear button, so a long text ends before the button
 * and does not run under it. Safari on iOS zooms the page when an input with a font below 16px
 * gets the focus.
 */
const SearchRow = styled('div')({
  display: 'flex',
  alignItems: 'flex-start',
  marginTop: '4px',
  '& input': { height: '44px', minHeight: 0, margin: 0, paddingRight: '44px', fontSize: '16px' },
});

const IconButton = styled(Button)({
  display: 'grid',
  placeItems: 'center',
  flexShrink: 0,
  width: '44px',
  height: '44px',
  color: theme.primary,
  '&:disabled': { opacity: 0.3 },
});

/** This button is positioned over the right end of the input. */
const ClearButton = styled(IconButton)({ marginLeft: '-44px' });

/**
 * The buttons contain only an icon, so their name has to come from these attributes.
 */
const named = (message: Message) => ({ title: formatMessage(message), 'aria-label': formatMessage(message) });

export const ContactSearchForm = () => {
  const dispatch = useDispatch();
  const { search } = useFormValues<SearchValues>(FORM);
  const wrapper = useRef<HTMLDivElement>(null);
  // Moves the focus to the form when it appears, but not into the input, which would open the
  // keyboard on a phone.
  useEffect(() => wrapper.current?.focus(), []);

  // Both actions are needed: the first ends the search and cancels a request that is still
  // running, the second empties the input.
  const clear = () => {
    dispatch(clearChatSearch());
    dispatch(clearFormField(FORM, 'search'));
  };

  return (
    <Wrapper ref={wrapper} tabIndex={-1}>
      <Form<SearchValues>
        form={FORM}
        isSubmittingAction={WAITING_KEYS.SEARCH_CHAT_USERS}
        onSubmit={values => (values.search ? dispatch(startSearchChatUsers(values.search)) : clear())}
      >
        <Body3Bold component="label" htmlFor={INPUT_ID} color="secondary">
          <Text message={messages.newContact} />
        </Body3Bold>
        <SearchRow>
          <TextField<SearchValues>
            id={INPUT_ID}
            name="search"
            autoComplete="off"
            enterKeyHint="search"
            displayMargin={false}
            placeholder={formatMessage(messages.contactsSearch)}
          />
          <ClearButton
            type="button"
            kind={BUTTON_KINDS.ICON}
            disabled={!search}
            onClick={clear}
            {...named(messages.clearContactSearch)}
          >
            <Icons.Close width={16} height={16} />
          </ClearButton>
          <IconButton type="submit" kind={BUTTON_KINDS.ICON} {...named(messages.searchContacts)}>
            <Icons.Search width={24} height={24} />
          </IconButton>
        </SearchRow>
      </Form>
    </Wrapper>
  );
};
