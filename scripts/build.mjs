// All that a start would do first: a service under its own user may not write here.
import { build, ensurePackages } from './setup.mjs';

await ensurePackages();
build();
