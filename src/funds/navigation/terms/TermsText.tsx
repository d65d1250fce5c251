/*
 * Wraps the terms in a complete HTML page with its own styles and shows it in a web view. The page
 * is built once, when the module loads, and each render reuses the same string.
 */
import { LastingWebView } from '../../../common/LastingWebView';
import { palette } from '../../kit/palette';
import { termsHtml } from './termsHtml';

/**
 * `termsHtml` goes in unescaped, so it must stay valid markup. `body > ol > li` matches only the
 * outer sections and outranks `li`: they get 22px above, nested items 8px.
 */
const page = `<!doctype html>
<html lang="en">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>
  body { margin: 0; padding: 4px 16px 24px; font: 14px/1.5 Helvetica, Arial, sans-serif; text-align: justify; color: ${palette.darkCharcoal}; }
  h2 { margin: 0 0 4px; font-size: 14px; text-align: left; }
  ol, ul { padding-left: 22px; }
  ol ol { padding-left: 18px; }
  li { margin: 8px 0; }
  body > ol > li { margin-top: 22px; }
  ::marker { font-weight: bold; }
  ol ol ::marker, ul ::marker { font-weight: normal; }
  table { width: 100%; margin: 10px 0; border-collapse: collapse; font-size: 12px; text-align: left; }
  th, td { padding: 5px; border: 1px solid ${palette.lightGray}; vertical-align: top; }
  th { background: ${palette.mediumGray}; }
</style>
</head>
<body>${termsHtml}</body>
</html>`;

/** All the terms, with lists and a table that text of the program's own can't show. */
export const TermsText = () => (
  <LastingWebView originWhitelist={['*']} source={{ html: page }} style={{ flex: 1 }} />
);
