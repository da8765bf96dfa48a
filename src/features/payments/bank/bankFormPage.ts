/*
 * Builds an HTML page that holds the backend's fields as hidden inputs and posts them to the
 * address that came with them, showing a spinner meanwhile. Names, values and the address all end
 * up inside quoted attributes, so each goes through escaped first.
 */
import { colors } from '@/core/config/theme';
import type { BankForm } from './fpxApi';

/** A page that sends the form to the bank as soon as it has loaded. */
export function bankFormPage({ form, arSubmitUrl }: BankForm): string {
  // The browser posts inputs in the order of the page, so the fields must stay in the order in
  // which the entries list them.
  const fields = Object.entries(form).map(
    ([name, value]) => `<input type="hidden" name="${escaped(name)}" value="${escaped(value)}">`,
  );
  // submit is taken from the prototype because a field named "submit" would hide the form's own
  // method.
  return `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
body { margin: 0; height: 100vh; display: flex; flex-direction: column; align-items: center; justify-content: center;
  gap: 20px; font: 16px system-ui, sans-serif; color: ${colors.muted}; }
i { width: 36px; height: 36px; border: 4px solid ${colors.surfaceDark}; border-top-color: ${colors.primary};
  border-radius: 50%; animation: turn 0.9s linear infinite; }
@keyframes turn { to { transform: rotate(360deg); } }
</style>
</head>
<body onload="HTMLFormElement.prototype.submit.call(document.getElementById('fpxForm'))">
<i></i>
Redirecting to your bank...
<form id="fpxForm" method="POST" action="${escaped(arSubmitUrl)}">${fields.join('')}</form>
</body>
</html>`;
}

const REFERENCES: Record<string, string> = {
  '&': '&amp;',
  '<': '&lt;',
  '>': '&gt;',
  '"': '&quot;',
  "'": '&#39;',
};

/**
 * Replaces everything in one pass, so the ampersand of a reference just put in is not escaped
 * again.
 */
function escaped(text: string): string {
  // String() covers a value that arrives from JSON as a number in spite of its type; a number has
  // no replace.
  return String(text).replace(/[&<>"']/g, (character) => REFERENCES[character]);
}
