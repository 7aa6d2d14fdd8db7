import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Podurile de Aur sunt un râu de piatră care curge fără să se clintească, în mijlocul Vitoșei. Bolovani uriași și rotunjiți coboară pe coastă mai bine de doi kilometri, iar râul adevărat, Vladaiska, se aude undeva sub ei. I-au netezit vânturile și ploile de-a lungul vremii, nu ghețarul, cum se credea cândva, iar lichenii galbeni de pe ei le dau culoarea de aur. Se mai spune că aici se spăla nisip aurifer. De la Sofia ajungi în jumătate de oră și tocmai de aceea duminica jumătate de oraș e aici, cu plăcinte, termosuri și copii care sar din piatră în piatră.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Vino devreme sau într-o zi de lucru: locurile de parcare sunt puține. Sari doar pe pietre uscate și cu încălțări tari. De aici pornesc poteci spre Cerni Vrăh și spre cabana Aleko, cam 2–3 ore de mers.',
  },
  content: {
    heroSubtitle: 'Aici nu sunt poduri, iar aurul crește',
    fullDescription:
      'În fața ta coboară un râu de pietre mari cât frigidere, oi și elefanți mici. Nu se mișcă. Apa adevărată curge dedesubt și se aude, dacă tac toți puțin. Aurul e în lichenii care strălucesc pe spinările rotunde. E Vitoșa pentru începători: pădure, răcoare, mulți copii și o întrebare: cine le-a așezat așa?',
  },
};
