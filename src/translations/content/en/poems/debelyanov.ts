import type { PoemTexts } from '../../language';

export const texts: PoemTexts = {
  'debelyanov-bashtinata-kushta': {
    excerptBg:
      "To return to your father's house\nwhen the evening is humbly fading\nand the quiet night opens its quiet arms\nto comfort the sorrowful and unhappy.",
    contextBg:
      'The house still stands in Koprivshtitsa, and in the yard sits a woman of stone, waiting. Debelyanov wrote about it far from there, in noisy Sofia. He was killed at the front at twenty-nine without having returned.',
    fullTextBg:
      "To return to your father's house\nwhen the evening is humbly fading\nand the quiet night opens its quiet arms\nto comfort the sorrowful and unhappy.\nTo cast off like a burden the black weariness\nthat days without consolation have left you,\nand with timid steps to wake in the yard\na timid joy at the long-awaited guest.\n\nTo be met by the old woman at the door,\nand with your brow on her frail shoulder\nto melt away in her gentle smile\nand say again and again: Mama, Mama…\nHumbly to enter the room you know,\nyour last harbor, your last shelter,\nto whisper quiet words in the silence,\nyour weary gaze fixed on the old icon:\nI have come to wait for a peaceful sunset,\nbecause my sun has run its course…\n\nO hidden cries of a sorrowful stranger\nwho remembered in vain his mother and homeland!",
  },
  'debelyanov-cherna-pesen': {
    excerptBg:
      'I am dying and born into light again,\na soul of many faces, out of tune;\nall through the day I am tirelessly building,\nall through the night without mercy I ruin.',
    contextBg:
      'Sometimes we do not understand ourselves: we want quiet, and thunder rolls around us; we want a storm, and everything falls still. Debelyanov says it in sixteen lines that are easy to remember and hard to forget.',
    fullTextBg:
      'I am dying and born into light again,\na soul of many faces, out of tune;\nall through the day I am tirelessly building,\nall through the night without mercy I ruin.\n\nIf I call for days that are bright and humble,\nstorms break thundering over a dark sea,\nand if I look for a storm, then beside me\nevery cry and every murmur dies.\n\nFor a dawn that pours out fire I am longing,\nand when it comes, it blinds me with its rays;\nin spring I wither as if it were autumn,\nin autumn I blossom as if it were spring.\n\nIn the endless flow of time without passion\na life unlived is silently going out,\nand my weeping for a harbor is dying,\nscattered across a great desert.',
  },
};
