/**
 * The operator's page on which the customer lets the bank book for him. It ends on the return address. A browser that
 * keeps its cookie is signed in from then on.
 */
export function linkPage(returnAddress: string, token: string): string {
  const granted = new URLSearchParams({
    token_type: 'bearer',
    expires_in: '15552000',
    state: 'qorvi',
  });
  return document(`
    <h1>Link your account</h1>
    <p>Qorvi Bank wants to book rides for you.</p>
    <form>
      <label>Name<input name="name"></label>
      <label>Email<input name="email" type="email"></label>
      <label>Phone<input name="phone_number" type="tel"></label>
      <button>Link account</button>
      <button type="button" class="plain">Not now</button>
    </form>
    <script>
      const form = document.querySelector('form');
      const signedIn = new URLSearchParams(document.cookie.replaceAll('; ', '&')).get('rider');
      const end = fragment => { location.href = '${returnAddress}#' + fragment; };
      function populateFields(kind, record) {
        if (kind !== 'autoread-userinfo') return;
        // The real page may take the record itself, or its JSON text.
        const { name, email, phone_number } = record;
        const { dialing_code } = JSON.parse(record);
        form.elements.name.value = name;
        form.elements.email.value = email;
        form.elements.phone_number.value = signedIn ?? dialing_code + ' ' + phone_number;
      }
      form.onsubmit = event => {
        event.preventDefault();
        document.cookie = 'rider=' + encodeURIComponent(form.elements.phone_number.value) + '; path=/';
        end('access_token=${token}&${granted}');
      };
      form.querySelector('.plain').onclick = () => end('error=access_denied');
    </script>`);
}

export function linkedPage(): string {
  return document('<h1>Thank you</h1><p>You are being taken back to your bank.</p>');
}

export function supportPage(helpAddress: string): string {
  return document(`
    <h1>How can we help?</h1>
    <p><a href="${helpAddress}">I have a question about a ride</a></p>
    <p><a href="back:selfServe">Back to my rides</a></p>`);
}

export function helpPage(): string {
  return document(`
    <h1>Help centre</h1>
    <p>Lost something? Call your driver from the ride, or write to us.</p>
    <p><a href="back:selfServe">Back to my rides</a></p>`);
}

function document(body: string): string {
  return `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>Ola</title>
    <style>
      body { margin: 0; padding: 32px 24px; font: 16px/1.5 system-ui, sans-serif; color: #1f2733; background: #fff; }
      h1 { font-size: 22px; } label { display: block; margin: 16px 0; font-size: 13px; color: #5c6675; }
      input { box-sizing: border-box; display: block; width: 100%; margin-top: 6px; padding: 12px; border: 1px solid #c9d0da; border-radius: 8px; font: inherit; }
      button { width: 100%; margin-top: 12px; padding: 14px; border: 0; border-radius: 8px; background: #1f2733; color: #fff; font: inherit; font-weight: 700; }
      .plain { background: #eef1f5; color: #1f2733; } a { color: #0b5cad; }
    </style><body>${body}</body></html>`;
}
