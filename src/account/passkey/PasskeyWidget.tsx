import { useEffect, useEffectEvent, useRef } from 'react';
import { type PasskeyWidget as Options, passkeyProvider } from '~/core/passkeyProvider';

const inputNamed = (form: HTMLFormElement | null, name = '') => {
  const input = form?.elements.namedItem(name);
  return input instanceof HTMLInputElement ? input : undefined;
};

interface PasskeyWidgetProps extends Omit<Options, 'container' | 'emailInput' | 'passwordInput'> {
  /** The names of the surrounding form's fields, which the provider reads and fills in. */
  emailField: string;
  passwordField?: string;
}

/** The passkey provider's button. It keeps the handlers of its first render. */
export const PasskeyWidget = ({ emailField, passwordField, ...options }: PasskeyWidgetProps) => {
  const place = useRef<HTMLDivElement>(null);

  const show = useEffectEvent((container: HTMLElement) => {
    const form = container.closest('form');
    const emailInput = inputNamed(form, emailField);
    const passwordInput = inputNamed(form, passwordField);
    if (emailInput) passkeyProvider()?.showWidget({ ...options, container, emailInput, passwordInput });
  });
  useEffect(() => {
    if (place.current) show(place.current);
  }, []);

  return <div ref={place} id={`ownid-widget-${options.kind}`} />;
};
