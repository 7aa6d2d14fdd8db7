import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Las Rocas de Orfeo asoman del bosque sobre Pamporovo como un balcón de piedra a todo el sur del Ródope. Según la tradición, Orfeo cantaba aquí y los árboles se inclinaban para oírlo, y el viento aún ensaya la misma melodía. El sendero es fácil y los pinos huelen bien. Desde el borde se ven Smolyan, pueblos lejanos y largas crestas azules que no se acaban, solo palidecen.',
    workingHours: 'Todo el año',
    admission: 'Gratis',
    tips: 'Desde Pamporovo hay unos 45 minutos por un sendero señalizado. El mirador no tiene barandilla en todas partes, y el mejor momento es una hora antes de ponerse el sol.',
  },
  content: {
    heroSubtitle: 'Una sala de conciertos para el viento y los pinos',
    fullDescription:
      'Tras el bosque de repente no hay bosque, sino aire. Las Rocas de Orfeo asoman sobre la ladera, Smolyan queda muy abajo y las lomas se suceden hasta el último azul. Dicen que Orfeo cantaba aquí. No se ha encontrado el instrumento, pero tampoco ha buscado nadie en las ramas. Párate antes del borde: el público de atrás ve lo mismo y está más seguro.',
  },
};
