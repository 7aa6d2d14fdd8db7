import type { SiteTexts } from '../../language';

export const texts: SiteTexts = {
  detail: {
    description:
      'Sur le pic Snejanka, au-dessus de Pamporovo, se dresse une tour qu’on voit de toutes les Rhodopes centrales, et d’où l’on voit toutes les Rhodopes centrales. On est à 1 926 mètres et, de la plate-forme, on reconnaît Rila, le Pirin, la Stara Planina et, avec de la chance, la mer Égée. L’hiver, les plus longues pistes partent d’ici ; l’été, des sentiers forestiers bordés de framboisiers.',
    workingHours: 'Toute l’année (tour 09:30–16:30)',
    admission: 'Télésiège : 15 leva (7,50 €) aller-retour',
    tips: 'Le télésiège marche aussi hors saison de ski, mais pas tous les jours : renseigne-toi d’avance. À pied, on monte de la station en une heure environ, par la forêt.',
  },
  content: {
    heroSubtitle: 'Une tour blanche avec la carte du Sud autour',
    fullDescription:
      'Sur le pic Snejanka, l’ascenseur fait les derniers mètres à ta place. Dès que tu sors sur la plate-forme, la forêt en bas devient de la mousse, les pistes des traits blancs et Pamporovo une poignée de tuiles. Ton grand-père cherchera sûrement la mer Égée. Ta grand-mère cherchera une fenêtre qui ferme. Tous deux ont raison, car la vue est grande, et le vent encore plus.',
  },
};
