import { LegalPage } from '@/components/account/LegalPage';
import { useLanguageStore } from '@/translations/useLanguageStore';

const SECTIONS = ['s1', 's2', 's3', 's4', 's5', 's6', 's7', 's8', 's9', 's10', 's11', 's12'] as const;

export function TermsScreen() {
  const terms = useLanguageStore((state) => state.t.terms);
  return (
    <LegalPage
      title={terms.pageTitle}
      icon="description"
      sections={SECTIONS.map((id) => ({ title: terms[`${id}Title`], text: terms[`${id}Text`] }))}
    />
  );
}
