using RiveraDazo.Kits.Launch;

namespace NumberDuelEnter;

/// <summary>Number duel: swipe from point to point, beat smaller numbers, and stand on their tiles.</summary>
public class NumberDuelEnter : LaunchLevelEntry<NumberDuelEnter, Launch, LaunchCopy>
{
    /// <summary>The client gives that of its language.</summary>
    public string start = "Tap to start";

    protected override string template => "riveradazo/numberduel/prefab/levelcomponents/minigame.prefab";
    protected override string levelPath => "riveradazo/numberduel/prefab/prefab/level/level{0}.prefab";

    protected override void Replay()
    {
        Send.SendMsg(SendType.Replay);
        GameStateMgr.Instance.SwitchState(GameState.Main);
    }
}
