import type { EventEmitter } from 'node:events';
import { mkdirSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';

export interface Mail {
  to: string;
  subject: string;
  text: string;
  link: string;
}

/** No e-mail leaves this machine: each is printed, and kept in the folder. */
export function deliverMails(events: EventEmitter, folder: string) {
  let count = 0;
  events.on('mail', ({ to, subject, text, link }: Mail) => {
    const mail = `To: ${to}\nSubject: ${subject}\n\n${text}\n${link}\n`;
    console.info(`\n${mail}`);
    const time = new Date().toISOString().replace(/\D/g, '').slice(0, 17);
    count += 1;
    try {
      mkdirSync(folder, { recursive: true });
      writeFileSync(join(folder, `${time}-${count} ${subject}.txt`), mail);
    } catch (error) {
      console.error('This e-mail was printed alone:', error);
    }
  });
}
