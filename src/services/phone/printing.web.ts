import type { PrintToFile } from './printing.types';

/** In browsers expo-print would print the app itself, so the page is printed from a hidden iframe. */
export const printToFile: PrintToFile = async (html) => {
  const frame = document.createElement('iframe');
  frame.style.cssText = 'position: fixed; width: 0; height: 0; border: 0';
  frame.srcdoc = html;
  await new Promise((loaded) => {
    frame.onload = loaded;
    document.body.append(frame);
  });
  const page = frame.contentWindow!;
  // If the iframe is removed earlier, some browsers print an empty page.
  page.onafterprint = () => frame.remove();
  page.focus();
  page.print();
  return null;
};
