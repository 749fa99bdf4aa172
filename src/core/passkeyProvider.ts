import { settings } from '~/settings';
import { logApp } from './log';

/**
 * The outside service that lets guests sign in with a passkey. Its script puts `window.passkeyProvider` in place;
 * a plain browser and the demo do without.
 */
export interface PasskeyProvider {
  /** Starts the provider. It shows no widget before that. */
  init(config: PasskeyConfig): void;
  /** Draws the provider's button into the container and ties it to the form's inputs. */
  showWidget(widget: PasskeyWidget): void;
  /** Draws the button of that kind anew, so that the guest can try once more. */
  redrawWidget(kind: PasskeyWidgetKind): void;
  /** Lets the phone create a passkey for the address. An answer with neither `data` nor `error`: the guest cancelled. */
  enrollCredential?(
    email: string,
    token: string,
  ): Promise<{ data?: unknown; error?: unknown; message?: string }>;
}

export interface PasskeyConfig {
  appId: string;
  environment: string;
  origin: string;
  /** Called when the provider finds fault with the login id, before it shows a tooltip about that. */
  onLoginIdError(error: { type?: string }): { hideTooltip: boolean } | undefined;
}

export type PasskeyWidgetKind = 'login' | 'recover' | 'register';

export interface PasskeyWidget {
  kind: PasskeyWidgetKind;
  container: HTMLElement;
  emailInput: HTMLInputElement;
  passwordInput?: HTMLInputElement;
  /** Whether a hint shows by itself when the page opens. */
  showsHint?: boolean;
  onLogin?(login: PasskeyLogin): void;
  /** `data` goes into the registration as it is. */
  onRegister?(registration: { data: unknown }): void;
  onError(error: unknown): void;
}

/** Proves to our servers who the guest is. */
export interface PasskeyLogin {
  jwtId: string;
  token: string;
  metadata: { loginId: string };
}

declare global {
  interface Window {
    passkeyProvider?: PasskeyProvider;
  }
}

export const passkeyProvider = (): PasskeyProvider | undefined => globalThis.window?.passkeyProvider;

/** Starts the provider, if the page has one. The app starts without passkeys when that fails. */
export const initPasskeyProvider = (): void => {
  try {
    passkeyProvider()?.init({
      appId: settings.PASSKEY_APP_ID,
      environment: settings.PASSKEY_ENVIRONMENT,
      origin: settings.PASSKEY_ORIGIN,
      // The forms show their own error for a malformed login id, so the provider only points out an empty one.
      onLoginIdError: ({ type }) => (type === 'empty' ? undefined : { hideTooltip: true }),
    });
  } catch (error) {
    logApp('Passkey provider failed to start', error);
  }
};
