using vusk;

namespace RiveraDazo.Kits;

/// <summary>An entry whose level runs by itself: it stops before the run fails, and begins anew without being loaded again.</summary>
public abstract class BattleEntry<T> : GameEntry<T> where T : class, new()
{
    /// <summary>Null until the template has come.</summary>
    protected abstract IBattle battle { get; }

    protected override void Restart() => battle?.ResetBattle();

    public override void Fail()
    {
        if (state == GAME_STATE.FINISH) return;
        // That comes back here once it is over.
        if (battle is { isOver: false } running) running.OnQuit();
        else base.Fail();
    }
}
