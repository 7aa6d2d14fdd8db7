import { router, useLocalSearchParams } from 'expo-router';
import { useEffect, useEffectEvent, useState } from 'react';
import { Platform } from 'react-native';

import { MessagePage } from '@/components/account/MessagePage';
import { useCloseSignIn } from '@/components/account/useCloseSignIn';
import { Button } from '@/components/ui/Button';
import { readText } from '@/services/storage';
import { useAuthStore } from '@/stores/useAuthStore';
import { colors } from '@/theme';
import { useLanguageStore, type Locale } from '@/translations/useLanguageStore';

type LinkParams = {
  /** A language, or "partner". */
  page: string;
  registration?: string;
  refresh_token?: string;
  error?: string;
  '#'?: string;
};

/** The backend answers in the fragment of the URL. A link to the app has the same values in its query. */
function useLinkParams(): LinkParams {
  const { '#': fragment, ...query } = useLocalSearchParams<LinkParams>();
  const [params] = useState(() => ({ ...query, ...Object.fromEntries(new URLSearchParams(fragment)) }));
  return params;
}

const isAndroidBrowser = () => Platform.OS === 'web' && /Android/.test(navigator.userAgent);

/**
 * The link in a confirmation mail opens this page in the browser of any phone or computer. From there, a phone with the app
 * opens the same page in the app, which signs in.
 */
export function ConfirmedScreen() {
  const { auth: t, common } = useLanguageStore((state) => state.t);
  const isAuthenticated = useAuthStore((state) => state.isAuthenticated);
  const { page, registration = '', refresh_token: token = '', error } = useLinkParams();
  const isExpired = !!error && !isAuthenticated;
  const [isSigningIn, setSigningIn] = useState(!!token);
  const closeSignIn = useCloseSignIn();
  const isPartner = page === 'partner';

  const signIn = useEffectEvent(async () => {
    // The mail may have been opened in a browser that has never shown the app.
    if (!isPartner && !(await readText('app_locale'))) {
      await useLanguageStore.getState().setLocale(page as Locale);
    }
    if (!token) return;
    // The token must not stay in the history of the browser.
    router.setParams({ '#': '' });
    await useAuthStore.getState().signInByConfirmationLink(registration, token);
  });
  useEffect(() => {
    signIn()
      .catch((failure: unknown) => console.warn('Confirmed, but not signed in:', failure))
      .finally(() => setSigningIn(false));
  }, []);

  const openApp = () => {
    const answer = new URLSearchParams(error ? { error } : { registration, refresh_token: token });
    window.location.assign(`velmora://confirmed/${page}?${answer}`);
  };
  const goOn = () => (isPartner ? router.replace('/(business)/register?skipAuth=1') : closeSignIn());
  const goToSignIn = () => router.replace(isPartner ? '/(business)/login' : '/(auth)/login');

  const canOpenApp = !isAuthenticated && isAndroidBrowser();
  return (
    <MessagePage
      icon={isExpired ? 'schedule' : 'check-circle'}
      iconColor={isExpired ? colors.madder : colors.green}
      title={isExpired ? t.linkExpired : t.emailConfirmed}
      text={isExpired ? t.linkExpiredMessage : isAuthenticated ? undefined : t.emailConfirmedMessage}
      testID="confirmed"
    >
      {canOpenApp && <Button title={t.openApp} busy={isSigningIn} onPress={openApp} testID="open-app" />}
      <Button
        title={isAuthenticated ? common.continue : t.loginBtn}
        variant={canOpenApp ? 'secondary' : 'primary'}
        busy={isSigningIn}
        onPress={isAuthenticated ? goOn : goToSignIn}
        testID="go-on"
      />
    </MessagePage>
  );
}
