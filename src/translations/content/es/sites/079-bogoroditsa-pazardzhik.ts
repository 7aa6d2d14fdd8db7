import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'El iconostasio de la iglesia de la Virgen, en Pazardzhik, parece un jardín recortado a cuchillo. Los maestros de Debar sacaron del nogal racimos, pájaros, ángeles y escenas bíblicas enteras con figuras del tamaño de una palma. La iglesia se termina en 1837; por fuera es de piedra severa y guarda toda su belleza para dentro. Parte de los iconos los pintó Stanislav Dospevski.',
    admission: 'Gratis',
    tips: 'Ponte de lado para ver lo honda que es la talla. Busca el baile de Salomé: va vestida como una muchacha de la comarca.',
  },
  content: {
    heroSubtitle: 'Un bosquecillo de nogal abierto a cincel',
    fullDescription:
      'Por fuera, la iglesia es una casa de piedra reservada, baja y severa. Abre la puerta y entrarás en un jardín de madera. Cuelgan racimos, picotean pájaros, se asoman ángeles y, en medio de todo, la hija de un rey baila con ropa del Renacimiento nacional búlgaro. Los tallistas le dedicaron años. Dale tú al menos un cuarto de hora.',
  },
};
