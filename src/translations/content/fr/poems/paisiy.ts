import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'paisiy-predgovor': {
    excerptBg:
      'Ô insensé et simple d’esprit ! Pourquoi as-tu honte de te dire Bulgare, et ne lis-tu ni ne parles-tu dans ta langue ?',
    contextBg:
      'Paissius achève son livre en 1762. La préface s’adresse à tous ceux qui le liront, le recopieront et le porteront contre leur poitrine. Ses mots sont rendus ici dans la langue d’aujourd’hui, pour qu’on les entende clairement.',
    fullTextBg:
      'Ô insensé et simple d’esprit ! Pourquoi as-tu honte de te dire Bulgare, et ne lis-tu ni ne parles-tu dans ta langue ?\n\nLes Bulgares n’ont-ils donc pas eu de royaume et d’État ? Tant d’années ils ont régné, ils furent glorieux et célèbres par toute la terre, et bien des fois ils ont levé tribut sur les puissants Romains et sur les sages Grecs.\n\nPourquoi, insensé, as-tu honte de ta lignée et te traînes-tu derrière une langue étrangère ?\n\nToi, Bulgare, ne t’y trompe pas : connais ta lignée et ta langue, et instruis-toi dans ta langue !',
  },
};
