import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Bai Ganyo nació en el papel; su autor, en esta casa rica de Svishtov, en enero de 1863. Aleko Konstantínov es jurista, viajero y un hombre capaz de reírse de sí mismo, por eso se llama a sí mismo el Afortunado. La casa conserva muebles, manuscritos y ropa, y en una vitrina aparte está su corazón atravesado por la bala. Aquel disparo de mayo de 1897 era para su compañero de viaje.',
    workingHours: 'Verano: 08:30–17:00 (lun–vie), 09:00–16:00 (sáb–dom); Invierno: 08:30–17:00 (lun–vie)',
    admission: '3 leva (1,50 €)',
    tips: 'Lee una crónica de Aleko antes de entrar. La orilla del Danubio está a diez minutos a pie y es un buen final de paseo.',
  },
  content: {
    heroSubtitle: 'El Afortunado que se ríe de sí mismo',
    fullDescription:
      '¿Qué diría Aleko de su propio museo? Seguramente preguntaría primero dónde se puede tomar un café. En su casa natal hay espejos caros, libros, fotos de viaje y muchas sonrisas entre líneas. Luego viene la vitrina ante la que la gente se calla. Las dos cosas son suyas: la risa y su precio.',
  },
};
