/// <reference types="expo/types/metro-require" />
/** Every service by name, for the console and the tests: `const { estateService } = await app.services()`. */
const files = require.context('../services', false, /Service\.ts$/);

export const services: Record<string, unknown> = Object.assign({}, ...files.keys().map((name) => files(name)));
