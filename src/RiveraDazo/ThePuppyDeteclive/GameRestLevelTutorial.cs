/*
 * Starts play in the levels after the first and presents a prop in the second round. The start
 * event gives taps back and sets the time bar running at once, and the round 2 event runs the
 * inherited PropRound as a task. The start and end handlers unregister themselves when they run.
 */
using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>Levels 2 and 3: the second round presents the prop that is new.</summary>
public class GameRestLevelTutorial : PropRoundTutorial
{
    public override void Awake()
    {
        this.Listen<GameTutorialRestLevelStartEvent>(SecondLevelTutorialStart);
        this.Listen<GameTutorialRestLevelEndEvent>(SecondLevelTutorialEnd);
        this.Listen<GameTutorialRestLevelRound2StartEvent>(PropDescription);
    }

    public void SecondLevelTutorialStart(GameTutorialRestLevelStartEvent e)
    {
        Log.Info("开始第二或第三关的教程");
        events.UnRegister<GameTutorialRestLevelStartEvent>(SecondLevelTutorialStart);
        events.Send<ReAddDogClickFuncEvent>();
        // GameCounter fills the bar on this event, so the first round here is timed from the
        // start.
        events.Send<StartCounterEvent>();
    }

    public void SecondLevelTutorialEnd(GameTutorialRestLevelEndEvent e) => events.UnRegister<GameTutorialRestLevelEndEvent>(SecondLevelTutorialEnd);

    public void PropDescription(GameTutorialRestLevelRound2StartEvent e) => StartTask(PropRound());

    /// <summary>Another way to begin, which no level takes.</summary>
    public IEnumerator DelayStartGame()
    {
        // Waits 2.8 s by default, without the short lead of 0.2 s that the first level's version
        // adds.
        yield return Wait.Seconds(GamePlayParams.UITutorialWaitTimeAf);
        events.Send<ReAddDogClickFuncEvent>();
        events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = true });
        events.Send<StartCounterEvent>();
    }
}
