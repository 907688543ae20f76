import { createReadStream, existsSync, statSync } from 'node:fs';
import { createServer } from 'node:http';
import { extname, join } from 'node:path';

const TYPES = {
  '.css': 'text/css',
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.json': 'application/json',
  '.svg': 'image/svg+xml',
  '.wasm': 'application/wasm',
};

const HASHED = /[.-][0-9a-f]{32}\.\w+$/;

/**
 * Serves a folder on loopback; another one once `server.folder` is set. Unknown paths get index.html, so that deep
 * links open the app.
 */
export function serve(folder) {
  const server = createServer((request, response) => {
    // URL has resolved any "..", so the path stays in the folder as long as nothing decodes it again.
    const { pathname } = new URL(request.url, 'http://localhost');
    const asked = join(server.folder, pathname);
    const file = existsSync(asked) && statSync(asked).isFile() ? asked : join(server.folder, 'index.html');
    response.writeHead(200, {
      'content-type': TYPES[extname(file)] ?? 'application/octet-stream',
      // A file with a hash in its name never changes. Kept, it is not compiled anew at each start either.
      ...(HASHED.test(file) && { 'cache-control': 'max-age=31536000, immutable' }),
    });
    createReadStream(file).pipe(response);
  });
  server.folder = folder;
  return new Promise((ready) => server.listen(0, '127.0.0.1', () => ready(server)));
}
