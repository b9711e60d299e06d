import { AppStorage } from '@/core/AppStorage';
import { events } from '@/core/events';
import { isRefusal } from '@/core/http/request';
import { collegeApi } from '@/services/collegeService';

interface Report {
  courseId: string;
  /** In seconds. */
  learnDuration: number;
}

/** Not known to be with the platform, the oldest first. */
const unsent: { learner: string | null; report: Report }[] = [];
let isSending = false;

/** One after the other: a lost one goes out again just as it was, by which the platform stores it once. */
async function sendAll() {
  while (unsent.length) {
    const [{ learner, report }] = unsent;
    // Somebody else may have signed in since.
    if (learner === AppStorage.get('Id')) {
      try {
        await collegeApi.getBrowseAdd(report);
      } catch (error) {
        if (!isRefusal(error)) return waitForNetwork();
      }
    }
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
