using Ostrel.Battle;

/// <summary>Changes how a card looks along a curve. What the curve ends with stays after the clip.</summary>
public abstract class CardStateBehaviour : TimelineBehaviour
{
    /// <summary>Whose card; without one, what the track is bound to.</summary>
    [NotStored] public BattleActorNode node;

    /// <param name="share">Of the clip, 0 to 1.</param>
    protected abstract void Show(float share);

    public override void OnFrame(Playable playable)
    {
        if (node == null) node = playable.bound as BattleActorNode;
        ShowOnCard(playable.progress);
    }

    public override void OnPause(Playable playable)
    {
        // 0 when it was cut off: the stop that follows does it then, and a jump does not.
        if (playable.frameTime > 0) ShowOnCard(1);
    }

    public override void OnGraphStop(Playable playable) => ShowOnCard(1);

    void ShowOnCard(float share)
    {
        if (node != null && node.card != null) Show(share);
    }
}
