import { hearServerTime, onServersClock, serverNow, steadyNow } from './clock';

const minute = 60_000;
const start = Date.UTC(2026, 0, 5, 12);
const date = jest.spyOn(Date, 'now');
const ran = jest.spyOn(performance, 'now');
let [now, awake] = [start, 0];

function passes(milliseconds: number, { isAsleep = false, isSetBy = 0 } = {}) {
  date.mockReturnValue((now += milliseconds + isSetBy));
  ran.mockReturnValue((awake += isAsleep ? 0 : milliseconds));
}

it('has what lives for a while grow older while the phone sleeps, and where its clock was put back', () => {
  passes(0);
  const born = steadyNow();
  const ages = [
    {},
    { isAsleep: true },
    { isSetBy: -60 * minute },
    { isAsleep: true },
    { isSetBy: 60 * minute },
  ].map((how) => {
    passes(minute, how);
    return Math.round((steadyNow() - born) / minute);
  });
  expect(ages).toEqual([1, 2, 3, 4, 65]);
});

it('goes by the servers’ time once two answers have told it, also after the clock was put right', () => {
  const day = 1440 * minute;
  passes(0, { isSetBy: day });
  let right = now - day;
  const toldOf = (moment: number) => new Date(moment).toUTCString();
  const isRight = () => Math.abs(serverNow() - right) < 2_000;
  expect(isRight()).toBe(false);
  hearServerTime(null, steadyNow());
  hearServerTime(toldOf(right), steadyNow() - day);
  expect(isRight()).toBe(false);
  hearServerTime(toldOf(right), steadyNow());
  hearServerTime(toldOf(right), steadyNow());
  expect(isRight()).toBe(true);
  for (const wrong of [right + day, right - day]) hearServerTime(toldOf(wrong), steadyNow());
  expect(isRight()).toBe(true);
  expect(onServersClock(now - minute)).toBe(serverNow() - minute);
  passes(minute, { isSetBy: -day });
  right += minute;
  expect(isRight()).toBe(true);
});
