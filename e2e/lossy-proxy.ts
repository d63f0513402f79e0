import { once } from 'node:events';
import { createServer, request } from 'node:http';

/**
 * A proxy to the server that drops the requests for which `loses` returns true. For browsers in
 * which tests can't intercept requests.
 */
export async function startLossyProxy(server: string) {
  const proxy = { address: '', loses: (_path: string) => false, close: () => {} };
  const listener = createServer((asked, answer) => {
    if (proxy.loses(asked.url!)) {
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
  await once(listener.listen(0), 'listening');
  const { port } = listener.address() as { port: number };
  proxy.address = `http://localhost:${port}/`;
  proxy.close = () => {
    listener.close();
    listener.closeAllConnections();
  };
  return proxy;
}
