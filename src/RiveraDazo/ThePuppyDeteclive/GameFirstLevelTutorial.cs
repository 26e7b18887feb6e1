/*
 * Guides the first level through three events. The start event shows the hand and lets the dogs
 * answer taps, the end event hides it, and the second round's event runs the inherited PropRound
 * as a task. The start and end handlers unregister themselves, so each runs once.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Level 1: a hand marks the dog to tap, without a time limit; then the freeze prop is presented.</summary>
public class GameFirstLevelTutorial : PropRoundTutorial
{
    public GameObject Finger;
    Action _afterTutorial;

    public override void Awake()
    {
        Finger.SetActive(false);
        this.Listen<GameTutorialFirstLevelStartEvent>(FirstLevelTutorialStart);
        this.Listen<GameTutorialFirstLevelEndEvent>(FirstLevelTutorialEnd);
        this.Listen<GameTutorialFirstLevelRound2StartEvent>(PropDescription);
    }

    /// <summary>
    /// Unlike GameRestLevelTutorial, this sends no StartCounterEvent, so the lesson itself sets no
    /// time bar running.
    /// </summary>
    public void FirstLevelTutorialStart(GameTutorialFirstLevelStartEvent e)
    {
        Log.Info("开始第一关的教程");
        Finger.SetActive(true);
        _afterTutorial = e.afterTutorialAction;
        events.Send<RemoveWrongDogClickFuncEvent>();
        // The event carries a copy, so Finger stays under this component's control.
        events.Send(new AddHandToCorrectDogEvent { Hand = Copy(Finger).transform });
        events.Send<ReAddDogClickFuncEvent>();
        events.UnRegister<GameTutorialFirstLevelStartEvent>(FirstLevelTutorialStart);
    }

    public void FirstLevelTutorialEnd(GameTutorialFirstLevelEndEvent e)
    {
        Log.Info("结束第一关的教程");
        // Hides only Finger; the copy sent out for the dog is not touched here.
        Finger.SetActive(false);
        events.UnRegister<GameTutorialFirstLevelEndEvent>(FirstLevelTutorialEnd);
    }

    public void PropDescription(GameTutorialFirstLevelRound2StartEvent e) => StartTask(PropRound());

    /// <summary>Another way to begin, which no level takes.</summary>
    public IEnumerator DelayStartGame()
    {
        // With the default values this is 0.2 + 2.8 = 3 s.
        yield return Wait.Seconds(GamePlayParams.UITutorialWaitTimePre + GamePlayParams.UITutorialWaitTimeAf);
        events.Send<ReAddDogClickFuncEvent>();
    }
}
