import type { Booking } from './state';

/** The rail operator's page: the customer signs in there, and the booking is made or given up. */
export function signInPage(booking: Booking, address: string): string {
  const { trainNo, trainName, journeyDate, clazz, userLogin } = booking;
  return document(`
    <h1>Sign in to book your ticket</h1>
    <p>${trainNo} ${trainName}<br>${journeyDate}, class ${clazz}</p>
    <form>
      <label>User ID<input name="user" value="${escaped(userLogin)}" readonly></label>
      <label>Password<input name="password" type="password" autocomplete="off"></label>
      <p role="alert"></p>
      <button>Sign in and book</button>
      <button type="button" class="plain">Cancel booking</button>
    </form>
    <script>
      const form = document.querySelector('form');
      async function end(action, password) {
        const reply = await fetch('${address}/' + action, { method: 'POST', body: JSON.stringify({ password }) });
        const { link, fault } = await reply.json();
        if (fault) form.querySelector('[role=alert]').textContent = fault;
        else window.postMessage(link, '*');
      }
      form.onsubmit = event => { event.preventDefault(); end('book', form.password.value); };
      form.querySelector('.plain').onclick = () => end('cancel');
    </script>`);
}

export function nothingToBookPage(): string {
  return document(
    '<h1>There is nothing to book</h1><p>This transaction has not been paid, or has come to its end.</p>',
  );
}

function document(body: string): string {
  return `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Rail operator</title>
    <style>
      body { margin: 0; padding: 32px 24px; font: 16px/1.5 system-ui, sans-serif; color: #1f2733; background: #fff; }
      body::before { content: "Rail operator"; display: block; margin: -32px -24px 28px; padding: 16px 24px; background: #213d77; color: #fff; font-weight: 700; }
      h1 { font-size: 20px; } label { display: block; margin: 16px 0; font-size: 13px; color: #5c6675; }
      input { box-sizing: border-box; display: block; width: 100%; margin-top: 6px; padding: 12px; border: 1px solid #c9d0da; border-radius: 8px; font: inherit; }
      button { width: 100%; margin-top: 12px; padding: 14px; border: 0; border-radius: 8px; background: #fb792b; color: #fff; font: inherit; font-weight: 700; }
      .plain { background: #eef1f5; color: #213d77; } [role=alert] { color: #c62828; min-height: 24px; margin: 0; }
    </style><body>${body}</body></html>`;
}

function escaped(text: string): string {
  return text.replace(/[&<>"]/g, character => `&#${character.charCodeAt(0)};`);
}
