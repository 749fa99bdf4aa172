/*
 * A small form that holds a route in local state and, on submit, hands it to the link handler
 * together with "/". The field is controlled, so the submit handler takes the typed text from the
 * state and not from the form's own data.
 */
import { type FormEvent, useState } from 'react';
import { TextInput } from '~/widgets/fields/TextInput';
import { useLinkHandler } from '~/widgets/hooks/useLinkHandler';
import { Body3 } from '~/widgets/typography/Typography';
import { Stack } from '../Stack';
import { ToolButton } from '../ToolButton';

export const RoutesTestHooks = () => {
  const openLink = useLinkHandler();
  const [route, setRoute] = useState('/');

  const submit = (event: FormEvent) => {
    // Otherwise the browser would submit the form itself and load a new document, which would
    // discard the app's state in memory.
    event.preventDefault();
    openLink(route, '/');
  };

  return (
    <form id="routes-form" onSubmit={submit}>
      <Stack>
        <Body3>
          This is for the app's <b>INTERNAL</b> routes only. If a feature flag protects the route, enable that
          flag first. An unknown route leads to the app's home page. A route begins with "/".
        </Body3>
        <TextInput
          label="Route:"
          name="newRoute"
          autoCapitalize="none"
          value={route}
          onChange={event => setRoute(event.target.value)}
        />
        <ToolButton type="submit">Go to page</ToolButton>
      </Stack>
    </form>
  );
};
