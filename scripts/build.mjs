// Installs and builds all that `npm start` needs, for a server whose user may not write here.
import { build, ensurePackages } from './setup.mjs';

await ensurePackages();
build();
