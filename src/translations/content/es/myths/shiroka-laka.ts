import type { PlaceTaleTexts } from '../../language';

export const texts: PlaceTaleTexts = {
  legendBg:
    'En la poza, bajo el puente, vivía una yuda, y cada año se llevaba una voz. La persona seguía viva, pero ya no cantaba. Le tocó el turno a un muchacho gaitero. Hinchó el odre y tocó desde el amanecer hasta la puesta de sol sin parar, porque el odre respiraba por él. La yuda esperaba un silencio para quitarle la voz, y se quedó escuchando. Desde aquel día, cuentan, las gaitas de Shiroka Laka no se callan de golpe. Al final suspiran un poquito solas.',
  historyBg:
    'Según la tradición, el pueblo lo fundó gente que buscaba protección en lo hondo de la montaña. Las casas antiguas y los puentes de arco se conservan, y en la escuela local los niños estudian canción popular y gaita.',
  funFactBg:
    'El día de los kukeri de aquí se llama Pesponedelnik, “lunes de perros”. Hoy el desfile es el primer domingo de marzo, pero el nombre no lo ha movido nadie.',
  folkTaleBg:
    'El puente se caía todas las noches. “Aguantará”, dijo la yuda desde la poza, “si me das al primero que pase”. Por la mañana apareció por el camino la mujer del maestro de obras con una torta caliente. Él se estremeció, agarró la torta y la echó a rodar por las piedras. Rodó la torta, y detrás de ella un perro. “¡Ahí tienes al primero!”, gritó él. La yuda era honrada y cedió. Por eso, bromean en Shiroka Laka, también los perros tienen su fiesta.',
  beliefsBg:
    'El kuker se ata un número impar de cencerros, porque el mal solo sabe contar de dos en dos. La máscara torcida no se arregla en medio de la calle: quien mire por debajo soñará todo el año con una cara ajena.',
};
