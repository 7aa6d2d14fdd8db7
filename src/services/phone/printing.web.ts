import type { PrintToFile } from './printing.types';

/** expo-print would print the app itself: here the page gets a frame of its own, out of sight. */
export const printToFile: PrintToFile = async (html) => {
  const frame = document.createElement('iframe');
  frame.style.cssText = 'position: fixed; width: 0; height: 0; border: 0';
  frame.srcdoc = html;
  await new Promise((loaded) => {
    frame.onload = loaded;
    document.body.append(frame);
  });
  const page = frame.contentWindow!;
  // Taken away any sooner, some browsers would print an empty page.
  page.onafterprint = () => frame.remove();
  page.focus();
  page.print();
  return null;
};
