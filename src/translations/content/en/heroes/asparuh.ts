import type { LifeTexts } from '../../language';

export const texts: LifeTexts = {
  biographyBg:
    'Asparuh was the son of Khan Kubrat, ruler of Old Great Bulgaria. Tradition tells how his father handed his sons a bundle of sticks: one by one they broke easily, but together, never.\n\nAfter Kubrat\'s death the brothers parted all the same. Asparuh led his Bulgars west and stopped at the mouth of the Danube, among marshes and islands. There Emperor Constantine IV himself attacked him, with an army on land and ships on the river. The Bulgars held out, crossed the Danube and came as far as Varna. With the Slavs who lived in these lands they agreed to guard the country together: the Slavs the mountain passes, the Bulgars the wide steppe.\n\nIn 681 Byzantium signed a peace and recognized the new state.\n\nIt was called Bulgaria and bears the same name today. Its first capital grew up on the plain by Pliska, behind an earthen rampart so long that a horseman needs half a day to ride around it.\n\nThey say Asparuh fell in battle with the Khazars, somewhere near the Danube. No one knows where his grave is. But everyone who says "Bulgaria" mentions him too.',
};
