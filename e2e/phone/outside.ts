/** What a phone's native side needs of the world around it; texts and numbers alone pass between the two. */
export interface Outside {
  timers: Timers;
  ask(request: Request, answer: (reply: Reply) => void): void;
  connect(url: string, protocols: string[], tell: (event: string, content: string) => void): Socket;
  openDatabase(name: string): Database;
  toBase64(parts: { text?: string; base64?: string }[]): string;
  toText(base64: string): string;
  uuid(): string;
}

type Begin = (task: () => void, time?: number) => number;
type End = (id: number) => void;

/** A phone's timers are numbers. */
export interface Timers {
  setTimeout: Begin;
  setInterval: Begin;
  clearTimeout: End;
  clearInterval: End;
}

export interface Request {
  method: string;
  url: string;
  /** As JSON text. */
  headers: string;
  text?: string;
  base64?: string;
}

export interface Reply {
  /** Absent: nothing was reached. */
  status?: number;
  /** As JSON text. */
  headers: string;
  base64: string;
}

export interface Socket {
  send(base64: string, isText: boolean): void;
  close(): void;
}

export interface Database {
  exec(source: string): void;
  /** Runs one statement. `values` and the answer are JSON text. */
  run(source: string, values: string): string;
}
