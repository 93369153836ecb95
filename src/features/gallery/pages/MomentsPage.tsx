/*
 * Triggers the short-lived effects by hand: toasts, fireworks, the success animation and a guided
 * walkthrough. Toasts and fireworks are fired by a call and leave no state here, while the
 * animation is replayed through a counter. The walkthrough spans the page, with three steps that
 * wrap ordinary content and a button at the end that clears its state.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Button } from '@/ui/buttons';
import { SuccessAnimation, useFireworks } from '@/ui/celebration';
import { Row } from '@/ui/layout';
import { Text } from '@/ui/text';
import { NotificationToast, showInAppNotification, showToast } from '@/ui/toast';
import { CopilotStep, useClearCopilotState, useCopilotState, withCopilot } from '@/ui/walkthrough';
import { Specimen } from '../Specimen';

/**
 * The steps and the walkthrough hook belong to the component that withCopilot wraps, so the
 * wrapper has to stay around the whole page.
 */
export const MomentsPage = withCopilot(function MomentsPage() {
  const { showFireworks } = useFireworks();
  const clear = useClearCopilotState();
  // Used as the key of the animation. Going from 0 to 1 makes React drop the old instance and
  // mount a new one, which then starts from the beginning.
  const [plays, setPlays] = useState(0);
  // Ties the steps below to the walkthrough 'social'. They are numbered 1 to 3, and an empty space
  // 300 high pushes the third one further down the page.
  useCopilotState({ walkthroughId: 'social' });
  return (
    <>
      <Specimen title="Toasts">
        <Button text="Success" onPress={() => showToast({ type: 'success', title: 'Session saved' })} />
        <Button
          type="destructive"
          text="Error"
          onPress={() =>
            showToast({
              type: 'error',
              title: 'Not sent',
              message: 'The server can’t be reached. Your session is safe on this phone and is sent later.',
            })
          }
        />
      </Specimen>
      <Specimen title="NotificationToast">
        <Button
          type="secondary"
          text="Show it"
          onPress={() => showInAppNotification({ message: 'Ann started a session at Casino Wien' })}
        />
        <NotificationToast title="Stackory" description="Ann started a session at Casino Wien" />
      </Specimen>
      <Specimen title="Fireworks">
        <Button text="Celebrate" onPress={() => showFireworks()} />
      </Specimen>
      <Specimen title="SuccessAnimation">
        <SuccessAnimation key={plays} />
        <Button type="secondary" text="Play it again" onPress={() => setPlays(plays + 1)} />
      </Specimen>
      <Specimen title="Walkthrough">
        <Row style={{ justifyContent: 'space-between' }}>
          <CopilotStep name="first" order={1} text="Everything about your session is here.">
            <Text>The first</Text>
          </CopilotStep>
          <CopilotStep
            name="second"
            order={2}
            text="Press it to add a rebuy, an add-on or an expense while you play. Nothing is lost when you close the app."
          >
            <Text>The second</Text>
          </CopilotStep>
        </Row>
        <View style={{ height: 300 }} />
        <CopilotStep name="third" order={3} text="And this is the end.">
          <Button type="secondary" text="Start again" onPress={clear} />
        </CopilotStep>
      </Specimen>
    </>
  );
});
