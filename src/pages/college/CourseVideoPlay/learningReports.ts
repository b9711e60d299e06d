import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { checkNetwork } from '@/core/http/networkReturn';
import { isRefusal } from '@/core/http/request';
import { collegeApi } from '@/services/collegeService';

interface Report {
  courseId: string;
  /** In seconds. */
  learnDuration: number;
}

interface Told {
  learner: string | null;
  report: Report;
}

/** Not known to be with the platform, the oldest first. */
const unsent: Told[] = [];
let isSending = false;

/** Whether that is done with; where only the answer got lost it goes out once more. */
async function deliver(told: Told, isRepeated = false): Promise<boolean> {
  // Somebody else may have signed in since.
  if (told.learner !== AppStorage.get('Id')) return true;
  try {
    await collegeApi.getBrowseAdd(told.report);
    events.emit('LearningStored');
    return true;
  } catch (error) {
    if (isRefusal(error)) return true;
    return !isRepeated && (await checkNetwork()) && deliver(told, true);
  }
}

/** One after the other: a lost one goes out again just as it was, by which the platform stores it once. */
async function sendAll() {
  while (unsent.length) {
    if (!(await deliver(unsent[0]))) return waitForNetwork();
    unsent.shift();
  }
}

async function send() {
  if (isSending) return;
  isSending = true;
  await sendAll();
  isSending = false;
}

function waitForNetwork() {
  const stop = events.on('NetworkReturned', () => {
    stop();
    send();
  });
}

/** Tells the platform for how long a film of the course has run. */
export function reportLearning(report: Report) {
  unsent.push({ learner: AppStorage.get('Id'), report });
  send();
}
