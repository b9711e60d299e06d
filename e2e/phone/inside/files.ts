/**
 * Keeps file contents as texts in one map by URI, so that two objects with the same URI see the
 * same file.
 */
const files = new Map<string, string>();

class Path {
  uri: string;
  constructor(uri: string) {
    this.uri = String(uri);
  }
  validatePath() {}
  get exists() {
    return files.has(this.uri);
  }
  create() {
    // A file that exists keeps its content.
    files.set(this.uri, files.get(this.uri) ?? '');
  }
  delete() {
    files.delete(this.uri);
  }
}

export class FileSystemFile extends Path {
  write(content: string) {
    files.set(this.uri, content);
  }
  async text() {
    return files.get(this.uri) ?? '';
  }
}

export class FileSystemDirectory extends Path {
  listAsRecords() {
    return [];
  }
}
