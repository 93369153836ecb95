const escapes: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' };

/** Text for a page's markup, attributes included. */
export const escapeHtml = (text: string) => text.replace(/[&<>"]/g, (sign) => escapes[sign]!);

/** One of the few pages that people open outside the app. The body is markup. */
export const page = (title: string, body: string, status = 200) =>
  new Response(
    `<!doctype html><meta charset="utf-8"><meta name="viewport" content="width=device-width">
<title>${escapeHtml(title)}</title>
<style>
  body { font: 16px/1.5 system-ui, sans-serif; max-width: 22rem; margin: 15vh auto; padding: 0 1rem; color: #1e293b }
  input, button { font: inherit; box-sizing: border-box; width: 100%; padding: .6rem; margin: .25rem 0; border-radius: .5rem; border: 1px solid #cbd5e1 }
  button { background: #6238eb; color: #fff; border: 0; cursor: pointer }
  button.plain { background: #f1f5f9; color: inherit; text-align: left }
</style>
<h1>${escapeHtml(title)}</h1>
${body}`,
    { status, headers: { 'content-type': 'text/html; charset=utf-8' } },
  );
