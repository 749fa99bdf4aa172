import { settings } from '~/settings';
import { logApp } from './log';

/** The third-party service for passkey sign-in. Its script sets `window.passkeyProvider`, which may be absent. */
export interface PasskeyProvider {
  /** Starts the provider. It shows no widget before that. */
  init(config: PasskeyConfig): void;
  /** Renders the provider's button into the container and binds it to the form's inputs. */
  showWidget(widget: PasskeyWidget): void;
  /** Renders the button of that kind again, so that the guest can retry. */
  redrawWidget(kind: PasskeyWidgetKind): void;
  /**
   * Creates a passkey for the e-mail address. A result with neither `data` nor `error` means that the guest
   * cancelled.
   */
  enrollCredential?(
    email: string,
    token: string,
  ): Promise<{ data?: unknown; error?: unknown; message?: string }>;
}

export interface PasskeyConfig {
  appId: string;
  environment: string;
  origin: string;
  /** Called when the provider rejects the login id, before it shows its tooltip. */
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
