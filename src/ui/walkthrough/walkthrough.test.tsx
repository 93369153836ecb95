import { act, fireEvent, render, screen } from '@testing-library/react';
import { disks } from '@/platform/record-store/double';
import { CopilotStep, useClearCopilotState, useCopilotState, withCopilot } from '.';

const Tour = withCopilot(function Tour({ names }: { names: string[] }) {
  const clear = useClearCopilotState();
  useCopilotState({ walkthroughId: 'social' });
  return (
    <>
      {names.map((name, place) => (
        <CopilotStep key={name} name={name} order={-place} text={`This is ${name}.`}>
          <i>{name}</i>
        </CopilotStep>
      ))}
      <button type="button" onClick={clear}>
        Reset
      </button>
    </>
  );
});

const shown = () => screen.queryByText(/^This is/)?.textContent;
const wait = (ms: number) => act(() => jest.advanceTimersByTimeAsync(ms));

test('a walkthrough runs once, in order, as soon as all its steps are there', async () => {
  jest.useFakeTimers();
  const { rerender, unmount } = render(<Tour names={['c', 'b']} />);
  await wait(1000);
  expect(shown()).toBeUndefined();
  rerender(<Tour names={['c', 'b', 'a']} />);
  await wait(499);
  expect(shown()).toBeUndefined();
  await wait(1);
  for (const [text, label] of [
    ['This is a.', 'Next'],
    ['This is b.', 'Next'],
    ['This is c.', 'Finish'],
  ]) {
    await wait(1);
    expect(shown()).toBe(text);
    fireEvent.click(screen.getByText(label!));
  }
  expect(shown()).toBeUndefined();
  expect(disks.get('interface-values')?.get('walkthrough-social')).toMatch(/"seenAt":\d{13}/);

  unmount();
  render(<Tour names={['c', 'b', 'a']} />);
  await wait(1000);
  expect(shown()).toBeUndefined();
  fireEvent.click(screen.getByText('Reset'));
  await wait(501);
  expect(shown()).toBe('This is a.');
});
