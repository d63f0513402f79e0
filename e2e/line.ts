import { once } from 'node:events';
import { createServer, request } from 'node:http';

/**
 * A proxy to the server that drops the requests for which `loses` returns true. For browsers in
 * which tests can't intercept requests.
 */
export async function openLine(server: string) {
  const line = { address: '', loses: (_path: string) => false, close: () => {} };
  const proxy = createServer((asked, answer) => {
    if (line.loses(asked.url!)) {
      asked.socket.destroy();
      return;
    }
    const { method, headers } = asked;
    const passed = request(new URL(asked.url!, server), { method, headers }, (got) => {
      answer.writeHead(got.statusCode!, got.headers);
      got.pipe(answer);
    });
    passed.on('error', () => answer.destroy());
    asked.pipe(passed);
  });
  await once(proxy.listen(0), 'listening');
  const { port } = proxy.address() as { port: number };
  line.address = `http://localhost:${port}/`;
  line.close = () => {
    proxy.close();
    proxy.closeAllConnections();
  };
  return line;
}
