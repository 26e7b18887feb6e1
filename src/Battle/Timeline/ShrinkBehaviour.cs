using Ostrel.Battle;

/// <summary>Lets an actor's place pulse in size, with its bars. Afterwards it is as large as before.</summary>
[Serializable]
public class ShrinkBehaviour : TimelineBehaviour
{
    public enum ShrinkType { custom, attack, suffer }

    /// <summary>Two quick dips at the start, one near three quarters.</summary>
    static readonly Curve attackCurve = new(
        new(0, 1), new(0.078125f, 0.8925696f), new(0.15625f, 1), new(0.234375f, 0.8925696f), new(0.3125f, 1), new(0.6875f, 1), new(0.734375f, 0.862918f), new(1, 1));

    /// <summary>Squashed, a little too large, and settled.</summary>
    static readonly Curve sufferCurve = new(
        new(0, 1), new(0.12820514f, 0.77472f), new(0.33333334f, 1.08878f), new(0.5641026f, 0.85357f), new(1, 1));

    public ShrinkType shrink;

    /// <summary>For <see cref="ShrinkType.custom"/>.</summary>
    public Curve animation = new(new(0, 1), new(1, 1));
    [NotStored] public BattleActorNode node;

    public override void OnGraphStart(Playable playable)
    {
        if (playable.duration < 1e-6)
        {
            Log.Error("A TransformTween cannot have a duration of zero.");
            return;
        }
        if (shrink != ShrinkType.custom) animation = shrink == ShrinkType.attack ? attackCurve : sufferCurve;
    }

    public override void OnFrame(Playable playable)
    {
        if (node == null) node = playable.bound as BattleActorNode;
        if (node != null && node.card != null) node.SetScale(animation.Evaluate(playable.progress));
    }

    public override void OnPause(Playable playable) { if (playable.frameTime > 0) Settle(); }
    public override void OnGraphStop(Playable playable) => Settle();

    /// <summary>Also without a card: the place is used again.</summary>
    void Settle() { if (node != null) node.SetScale(1); }
}
