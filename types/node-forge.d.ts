// The parts of node-forge, each of which adds itself to the common record when it is loaded.
declare module 'node-forge/lib/forge' {
  import forge from 'node-forge';
  export default forge;
}
declare module 'node-forge/lib/des';
declare module 'node-forge/lib/sha256';
