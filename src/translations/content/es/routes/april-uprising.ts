import type { RouteTexts } from '../../language';

export const texts: RouteTexts = {
  stages: [
    { title: 'Oborishte — la asamblea secreta' },
    { title: 'Koprivshtitsa — el comienzo', subtitle: '20 de abril de 1876' },
    { subtitle: 'IV Distrito Revolucionario' },
    { subtitle: 'La bandera del levantamiento' },
    {},
    {},
    {},
    {},
    {},
    { title: 'Iglesia de Sveta Nedelya' },
    {},
    {},
    {},
    {},
    {},
  ],
};
