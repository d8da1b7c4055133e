/** The program of the bot check: a developer chooses how it ends. */
export const botCheck = (): Response =>
  new Response(
    `window.grecaptcha = {
      ready: (then) => then(),
      render(place, options) {
        const outcomes = {
          'No soy un robot': () => options.callback('token'),
          'Vencer': () => options['expired-callback'](),
          'Fallar': () => options['error-callback']('sin conexión'),
        };
        for (const [name, end] of Object.entries(outcomes)) {
          const button = document.createElement('button');
          button.type = 'button';
          button.className = 'me-2 rounded-control border border-line-strong bg-surface p-3 text-note';
          button.textContent = name;
          button.onclick = end;
          place.append(button);
        }
      },
    };`,
    { headers: { 'content-type': 'text/javascript' } },
  );
