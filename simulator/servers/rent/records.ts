import { dayOf, timeOf } from '../../../src/common/kolkata';
import { told } from './payments';
import { accepted, type Operation, refused } from './replies';
import { nextId, type RentServerState } from './state';

/** Reminders, documents and schedules. */
export const recordOperations: Record<string, Operation> = {
  getReminders: ({ state }) => accepted({ reminders: state.reminders }),
  addReminder({ state, tell }, request) {
    state.reminders.push({
      reminderId: Number(nextId(state)),
      name: request.text('name'),
      propertyId: request.text('propertyId'),
      reminderType: request.fields.reminderType ?? null,
      reminderDt: request.day('reminderDt'),
    });
    tell(`Reminder set: ${request.text('name')}`);
    return accepted({ reminderList: state.reminders });
  },
  deleteReminder({ state, tell }, request) {
    const id = request.fields.reminderId;
    for (const { reminderId, name } of state.reminders) {
      if (reminderId === id) tell(`Reminder removed: ${name}`);
    }
    state.reminders = state.reminders.filter(one => one.reminderId !== id);
    return accepted({ reminderList: state.reminders });
  },

  getDocument: ({ state }) => accepted({ documentDetaitlsList: documents(state) }),
  uploadDocument({ state, now, tell }, request) {
    state.documents.push({
      documentId: Number(nextId(state)),
      documentName: request.text('documentName'),
      updatedAt: `${dayOf(now)} ${timeOf(now).slice(0, 5)}`,
      content: request.text('documentContent'),
    });
    tell(`Document stored: ${request.text('documentName')}`);
    return accepted({ documentDetaitlsList: documents(state) });
  },
  getDocumentById({ state }, request) {
    const id = request.fields.documentId;
    const document = state.documents.find(one => one.documentId === id);
    if (!document) return refused('100', 'No such document');
    const { documentId, documentName, content } = document;
    const documentdata = Buffer.from(content).toString('base64');
    return accepted({ uploadFile: { documentId, documentName, documentdata } });
  },
  deleteDocumentById({ state, tell }, request) {
    const id = request.fields.documentId;
    for (const { documentId, documentName } of state.documents) {
      if (documentId === id) tell(`Document removed: ${documentName}`);
    }
    state.documents = state.documents.filter(one => one.documentId !== id);
    return accepted({ documentDetailsList: documents(state) });
  },

  getAllscheduleTranscation: ({ state }) => accepted({ schedulePayment: state.schedules }),
  modifySchedulePaymentTransaction({ state, tell }, request) {
    const schedule = state.schedules.find(one => one.paymentId === request.text('paymentId'));
    if (!schedule) return refused('100', 'No such schedule');
    schedule.paymentDt = request.day('paymentDt');
    schedule.scheduledDt = schedule.paymentDt;
    schedule.paymentType = request.text('paymentType') === 'R' ? 'R' : 'O';
    schedule.installmentAmount = request.text('noOfInstallment');
    schedule.amount = request.amount('tranAmount');
    tell(`Schedule changed: ${told(schedule)}`);
    return accepted({ message: 'Saved' });
  },
  deleteSchedulePaymentTransaction({ state, tell }, request) {
    const id = request.text('paymentId');
    for (const schedule of state.schedules) {
      if (schedule.paymentId === id) tell(`Schedule removed: ${told(schedule)}`);
    }
    state.schedules = state.schedules.filter(one => one.paymentId !== id);
    return accepted({ message: 'Deleted' });
  },
};

function documents(state: RentServerState) {
  return state.documents.map(({ content, ...document }) => document);
}
