import { FakeAccountServer } from '@/testing/fakeAccountServer';
import { TestPhone, type TestApp } from '@/testing/testPhone';

let phone: TestPhone;
let app: TestApp;
const missions = () => app.useNTOMissionStore.getState();
const totalXP = () => app.useNTOVisitStore.getState().totalXP;

beforeEach(() => {
  phone = new TestPhone(new FakeAccountServer());
  app = phone.start();
});

test('completes and pays a task once, even before the phone has been read', async () => {
  await Promise.all([missions().completeTask(64, 0, 25), missions().completeTask(64, 0, 25)]);
  await missions().completeTask(64, 2, 20, 'quiz');
  expect(totalXP()).toBe(45);

  app = phone.start();
  expect(await missions().completeTask(64, 2, 20, 'quiz')).toMatchObject({ xpEarned: 0, totalXP: 45 });
  expect(missions().completedTasks).toMatchObject([{ taskIndex: 0 }, { taskIndex: 2, taskType: 'quiz' }]);
});

test('counts a mission as complete when all its tasks are done, without its reward', async () => {
  await missions().completeTask(64, 0, 25);
  await missions().completeTask(64, 999, 100);
  expect(missions().getCompletedCount(64, 2)).toBe(1);
  expect(missions().isMissionComplete(64, 2)).toBe(false);
  expect(missions().isMissionComplete(64, 0)).toBe(true);
  await missions().completeTask(64, 1, 25);
  expect(missions().isMissionComplete(64, 2)).toBe(true);
  await missions().resetMission(64);
  expect(missions().completedTasks).toEqual([]);
  expect(totalXP()).toBe(150);
});

test('saves a task and its XP together or not at all', async () => {
  await missions().load();
  phone.canWrite = false;
  await expect(missions().completeTask(64, 0, 25)).rejects.toThrow();
  phone.canWrite = true;
  await app.useNTOVisitStore.getState().addBonusXP(10);
  app = phone.start();
  await missions().load();
  expect(missions().isTaskCompleted(64, 0)).toBe(true);
  expect(totalXP()).toBe(0);
  await app.useNTOVisitStore.getState().load();
  expect(totalXP()).toBe(35);
});
