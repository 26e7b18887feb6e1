namespace Ostrel.Battle;

/// <summary>Halts the battle over an actor until the player taps.</summary>
[ScriptSlots]
public class EpisodeSuspend : EpisodeHalt
{
    /// <summary>The input that reports taps here.</summary>
    BattleInput input;

    public override void Play(bool main)
    {
        base.Play(main);
        // Over nobody it could not end.
        suspend = node != null && input != null;
        if (!suspend) RemoveMask();
    }

    private protected override void Halted()
    {
        Ignore();
        input = player.hub == null ? null : player.hub.input;
        if (input != null) input.RegisterOnClickHandler(OnClick);
    }

    public bool OnClick(Vector2 pos)
    {
        suspend = false;
        Guard.Each(BattleEvent.OnClickBattleSuspend, tell => tell((int)caster));
        return true;
    }

    public override bool IsPlaying()
    {
        if (suspend) return true;
        RemoveMask();
        Ignore();
        return false;
    }

    void Ignore()
    {
        if (input != null) input.DeregisterOnClickHandler(OnClick);
        input = null;
    }

    public override void Stop()
    {
        Ignore();
        base.Stop();
    }
}
