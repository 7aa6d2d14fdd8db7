import { LegalPage } from '@/components/account/LegalPage';
import { useLoaded } from '@/components/ui/useLoaded';
import { loadPrivacy } from '@/translations/privacy/loadPrivacy';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PrivacyPolicyScreen() {
  const { locale, t } = useLanguageStore();
  const { value: policy } = useLoaded(loadPrivacy, locale);
  return (
    <LegalPage
      title={policy?.title ?? t.settings.privacyPolicy}
      icon="privacy-tip"
      sections={policy?.sections ?? []}
    />
  );
}
