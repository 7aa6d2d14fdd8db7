import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'La iglesia más grande de Burgas está dedicada a los santos hermanos Cirilo y Metodio y se construye entre el siglo XIX y el XX. Los planos son del arquitecto italiano Ricardo Toscani, que da a la joven ciudad portuaria un templo de cúpula alta, visible también desde el mar. Entra en un día de sol: las vidrieras dejan en el suelo unas manchas de color que avanzan despacio hacia el altar.',
    admission: 'Gratis',
  },
  content: {
    heroSubtitle: 'La cúpula que los marineros conocen',
    fullDescription:
      'En el centro de Burgas las calles son rectas y el aire huele a mar y a café. Luego cruzas la pesada puerta y la ciudad se queda fuera. Arriba del todo la luz entra por la cúpula, y las columnas llevan los ojos hasta el altar. La iglesia lleva el nombre de dos hermanos que convierten los sonidos en letras.',
  },
};
