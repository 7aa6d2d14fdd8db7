import type { Dictionary } from '@/translations/useLanguageStore';

const BLANK_NAME = '_______________';

const HTML_ENTITIES: Readonly<Record<string, string>> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};
const escapeHtml = (text: string) => text.replace(/[&<>"']/g, (character) => HTML_ENTITIES[character]!);

/** Always in Bulgarian, like the title on the certificate. */
export const formatToday = () =>
  new Date().toLocaleDateString('bg-BG', { day: 'numeric', month: 'long', year: 'numeric' });

/** The certificate for printing. The dictionary's texts are HTML already. Only the name must be escaped. */
export const createCertificateHtml = (
  t: Dictionary['victory'],
  name: string,
  date: string,
) => `<!DOCTYPE html>
<html>
<head>
<meta charset="utf-8">
<title>${t.pdfCertTitle}</title>
<style>
  @page { margin: 0; }
  * { box-sizing: border-box; }
  html, body { height: 100%; margin: 0; }
  body {
    display: flex;
    padding: 60px 40px;
    font-family: Georgia, serif;
    text-align: center;
    color: #1A0E08;
    background: #F5E6C8;
    -webkit-print-color-adjust: exact;
    print-color-adjust: exact;
  }
  .frame {
    flex: 1;
    padding: 40px 30px;
    border: 3px double #8B6914;
    display: flex;
    flex-direction: column;
    align-items: center;
    justify-content: center;
  }
  .ribbon { display: flex; }
  .ribbon i { width: 60px; height: 6px; }
  h1 { margin: 30px 0 0; font-size: 28px; letter-spacing: 8px; }
  hr { width: 60%; height: 1px; margin: 24px 0; border: 0; background: #8B691450; }
  p { margin: 0; font-size: 16px; line-height: 1.6; }
  .name {
    margin: 24px 0;
    padding: 0 20px 6px;
    border-bottom: 1px solid #1A0E0840;
    font: italic bold 24px Georgia, serif;
    letter-spacing: 2px;
  }
  .title { font-size: 20px; font-weight: bold; font-style: italic; }
  .seal { margin-top: 24px; font-size: 40px; }
  .date { margin-top: 30px; font-size: 12px; letter-spacing: 1px; }
</style>
</head>
<body>
<div class="frame">
  <div class="ribbon"><i style="background: #fff"></i><i style="background: #00966E"></i><i style="background: #D62612"></i></div>
  <h1>${t.pdfCertTitle}</h1>
  <hr>
  <p>${t.pdfCertBody}</p>
  <div class="name">${escapeHtml(name.trim()) || BLANK_NAME}</div>
  <p>${t.pdfWalkedPath}</p>
  <hr>
  <p class="title">${t.pdfGuardianTitle}</p>
  <div class="seal">🦁</div>
  <div class="date">${date}</div>
</div>
</body>
</html>`;
