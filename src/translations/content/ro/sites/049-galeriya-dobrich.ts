import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Galeria din Dobrici are o slăbiciune rară: hârtia. Aici ea nu e doar suport pentru desen, ci materie pentru sculpturi, cărți-obiect și încăperi întregi, făcute de artiști din multe țări. Alături vezi tablouri de Zlatiu Boiadjiev, de Vladimir Dimitrov – Maestrul și de pictorii dobrogeni, care pictează cer pe trei sferturi din pânză, fiindcă așa le dă voie câmpia.',
    workingHours: '09:00–17:00 (lun–vin)',
    admission: '3 leve (1,50 €)',
  },
  content: {
    heroSubtitle: 'Hârtia face pe piatra',
    fullDescription:
      'Aici, o foaie de hârtie poate să cântărească cât un dulap, să lumineze, să respire sau să atârne din tavan. Galeria din Dobrici adună lucrări de hârtie din toată lumea și reușește să te mire cu ceva ce ții în mână zilnic. La celălalt etaj, pictorii dobrogeni pictează cer. Jos le rămâne puțin ogor.',
  },
};
