/** What tests ask of the next answers of a path. */
export interface Fault {
  /** The end of the address, such as "/file/upload". */
  path: string;
  /**
   * "refuse" answers with a code and a message, "delay" answers late, "drop" cuts the connection, "lose" as well, but after
   * everything was stored.
   */
  how: 'refuse' | 'delay' | 'drop' | 'lose';
  code?: number;
  message?: string;
  ms?: number;
  times?: number;
}

export function createFaults() {
  let faults: Fault[] = [];
  return {
    add: (fault: Fault) => faults.push({ times: 1, ...fault }),
    clear() {
      faults = [];
    },
    take(path: string): Fault | undefined {
      const fault = faults.find((candidate) => path.endsWith(candidate.path));
      if (fault) {
        fault.times = (fault.times ?? 1) - 1;
        if (fault.times <= 0) faults = faults.filter((other) => other !== fault);
      }
      return fault;
    },
  };
}
