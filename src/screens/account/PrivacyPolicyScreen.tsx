import { LegalPage } from '@/components/account/LegalPage';
import { useAsyncData } from '@/components/ui/useAsyncData';
import { loadPrivacyPolicy } from '@/translations/privacy/loadPrivacyPolicy';
import { useLanguageStore } from '@/translations/useLanguageStore';

export function PrivacyPolicyScreen() {
  const { locale, t } = useLanguageStore();
  const { value: policy } = useAsyncData(loadPrivacyPolicy, locale);
  return (
    <LegalPage
      title={policy?.title ?? t.settings.privacyPolicy}
      icon="privacy-tip"
      sections={policy?.sections ?? []}
    />
  );
}
