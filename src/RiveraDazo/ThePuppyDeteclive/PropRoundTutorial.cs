using System.Collections;

namespace ThePuppyDeteclive;

/// <summary>The second round of the first levels presents a prop before it begins.</summary>
public abstract class PropRoundTutorial : Component
{
    protected static TypeEventSystem events => GamePlayParams.MainEventSystem;

    protected IEnumerator PropRound()
    {
        GameObject rest = GetComponent<GameCounter>().Rest;
        rest.SetActive(true);
        events.Send<GameUIPropTutorialStartEvent>();
        events.Send<RemoveWrongDogClickFuncEvent>();
        yield return Wait.Seconds(GamePlayParams.UITutorialWaitTimePre + GamePlayParams.UITutorialWaitTimeAf);
        rest.SetActive(false);
        events.Send<ReAddDogClickFuncEvent>();
        // Not while it is shown: without a time that runs it would be used up for nothing.
        events.Send(new UIPropButtonAvailabilitySetEvent { Availaiblity = true });
        events.Send<StartCounterEvent>();
    }
}
