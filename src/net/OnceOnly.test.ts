import { OnceOnly } from './OnceOnly';

const LOST = { data: {}, status: 781, error: { errorMsg: 'No connection' } };
const REFUSED = { data: { success: false, message: 'It is done already' } };

test('a change that could not be asked for counts when its repeat is refused', async () => {
  const change = new OnceOnly();
  const request = jest.fn().mockResolvedValueOnce(LOST).mockResolvedValue(REFUSED);
  const findDone = jest.fn().mockResolvedValue(undefined);
  expect(await change.send(request, findDone)).toBe(LOST);
  findDone.mockResolvedValueOnce(undefined).mockResolvedValueOnce({ id: 'M1' });
  expect(await change.send(request, findDone)).toEqual({ data: { success: true, data: { id: 'M1' } } });
});

test('a refusal without a lost answer before it is asked about by nobody', async () => {
  const findDone = jest.fn();
  expect(await new OnceOnly().send(async () => REFUSED, findDone)).toBe(REFUSED);
  expect(findDone).not.toHaveBeenCalled();
});
