import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Perperikon es una ciudad tallada en la propia roca: calles, escaleras, cisternas, tumbas y una sala con un trono de piedra. La gente sube a esta colina desde hace miles de años, al principio para encender fuego a sus dioses y después para vivir. Muchos relacionan el lugar con el santuario de Dioniso donde, según los autores antiguos, se predijo la grandeza de Alejandro Magno. Los arqueólogos vuelven cada verano y la ciudad sigue creciendo ante sus ojos.',
    workingHours: 'Todo el año (de día)',
    admission: '6 leva (3 €)',
    tips: 'La subida son unos 20 minutos entre piedras. En verano sal antes de las 9 o después de las 17: la roca se calienta mucho y arriba no hay agua.',
  },
  content: {
    heroSubtitle: 'Toda una ciudad tallada en una sola roca',
    fullDescription:
      'Aquí no trajeron piedras para construir: quitaron las que sobraban. Habitaciones, calles, canales y tumbas están talladas en la propia colina, y quien se fije verá hasta los huecos de unas vigas que se pudrieron hace mucho. Sube por la mañana, cuando las sombras son largas: entonces los hoyos vuelven a ser escaleras, y las escaleras, calle.',
  },
};
