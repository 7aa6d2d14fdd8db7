import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Ciento sesenta y cinco vasijas de plata salen de un huerto del pueblo de Rogozen a mediados de los años ochenta del siglo XX. Hoy el tesoro es el orgullo del museo de Vratsa: copas y jarritas con diosas, leones y nombres de reyes tracios. Al lado está el hallazgo del túmulo de Mogilanska: una corona de oro y una canillera de plata con un rostro tatuado a rayas. Hay salas dedicadas a Bótev y a su partida.',
    admission: '6 leva (3 €)',
    tips: 'Mira la canillera de lado y de frente: la cara cambia. El museo está en el centro, y el desfiladero de Vratsata, a unos diez minutos en coche.',
  },
  content: {
    heroSubtitle: 'Ciento sesenta y cinco sorpresas de plata',
    fullDescription:
      'Las vasijas de plata de Rogozen son de reyes, pero las encontró un hombre que quería cavar una zanja para una tubería en su patio. Míralas despacio: por ellas corren leones, las diosas guían caballos alados y una inscripción nos dice hasta el nombre del soberano. En la sala de al lado te espera un rostro que no se parece a ningún otro.',
  },
};
