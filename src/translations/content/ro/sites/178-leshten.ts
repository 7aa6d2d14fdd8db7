import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Leșten e un sat mic din Rodopi, cu acoperișuri de piatră și o priveliște spre Pirin pentru care lumea vine de departe. Casele au fost salvate una câte una și azi primesc oaspeți. Biserica Sfânta Paraschiva e din prima jumătate a secolului al XIX-lea, iar puțin mai încolo stă rotunjoara Casă de Lut, parcă meșterită de un copil cu o grămadă foarte mare de lut.',
    workingHours: 'Tot anul',
    admission: 'Gratuit',
    tips: 'Lasă mașina la intrarea în sat: străzile sunt înguste și abrupte. Kovacevița e la vreo 8 km pe același drum și merită abaterea.',
  },
  content: {
    heroSubtitle: 'Un sat care se aprinde fereastră cu fereastră',
    fullDescription:
      'La Leșten n-ai de ce să te grăbești: strada principală se face în cinci minute, dacă nu te oprești, dar te vei opri. Lespezi pe acoperișuri, porți de lemn, viță, o pisică. În secolul trecut, oamenii coboară la orașe și ferestrele se sting. Apoi cineva aprinde o lampă în prima casă reparată, altcineva, în cea de alături, și satul hotărăște să rămână.',
  },
};
