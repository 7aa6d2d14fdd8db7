// Runs everything: `npm start`, or `npm run dev` for live reload. `--backend` leaves the web app out.
import { install } from './install.mjs';
import { serve } from './serve.mjs';

install();

const { server, letGo } = serve(...process.argv.slice(2));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, letGo);
server.on('exit', (code) => process.exit(code ?? 0));
