using RiveraDazo.Kits.Launch;

namespace WeaponStormEnter;

/// <summary>Weapon storm: hold to walk and drag to steer; swords circle you and cut down your hunters. Let go, and they all fly.</summary>
public class WeaponStormEnter : LaunchLevelEntry<WeaponStormEnter, Launch, LaunchCopy>
{
    // The client gives it in its language.
    public string letGo = "Hold: swords cut. Let go: all fly off!";

    protected override string template => "riveradazo/weaponstorm/prefab/levelcomponents/minigame.prefab";
    protected override string levelPath => "riveradazo/weaponstorm/prefab/prefab/level/level{0}.prefab";

    protected override void Replay()
    {
        Send.SendMsg(SendType.Replay);
        // Begun anew before the first touch it is there already.
        if (GameStateMgr.Instance.curState != GameState.Main) GameStateMgr.Instance.SwitchState(GameState.Main);
    }
}
