const faces: Record<string, string> = {
  Alegreya_700Bold: require('../../../assets/fonts/Alegreya_700Bold.woff2'),
  Alegreya_800ExtraBold: require('../../../assets/fonts/Alegreya_800ExtraBold.woff2'),
  Alegreya_900Black: require('../../../assets/fonts/Alegreya_900Black.woff2'),
  Alegreya_500Medium_Italic: require('../../../assets/fonts/Alegreya_500Medium_Italic.woff2'),
  MaterialIcons: require('../../../assets/fonts/MaterialIcons.woff2'),
};

/** Names the faces and where they are. The browser fetches each when a text first needs it. */
export function loadFonts(): void {
  for (const [name, file] of Object.entries(faces)) {
    // An icon's sign says nothing in another face, so it stays away until its own has come.
    const display = name === 'MaterialIcons' ? 'block' : 'swap';
    document.fonts.add(new FontFace(name, `url(${file})`, { display }));
  }
}
