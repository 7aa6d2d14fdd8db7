import { useEffect, useState } from 'react';

import { LegalPage } from '@/components/account/LegalPage';
import { loadPrivacy, type Privacy } from '@/translations/privacy/loadPrivacy';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PrivacyPolicyScreen() {
  const { locale, t } = useLanguageStore();
  const [policy, setPolicy] = useState<Privacy>();
  useEffect(() => {
    let wanted = true;
    loadPrivacy(locale).then(
      (loaded) => wanted && setPolicy(loaded),
      // A browser without a network keeps the language it has.
      (error: unknown) => console.warn('Privacy policy not loaded:', error),
    );
    return () => {
      wanted = false;
    };
  }, [locale]);
  return (
    <LegalPage
      title={policy?.title ?? t.settings.privacyPolicy}
      icon="privacy-tip"
      sections={policy?.sections ?? []}
    />
  );
}
