using Ostrel.Battle;

/// <summary>Fades an actor's bars. They are in full sight again when the skill stops.</summary>
[Serializable]
public class HudBehaviour : TimelineBehaviour
{
    public Curve alpha = new(new(0, 1), new(1, 0));
    [NotStored] public BattleActorNode node;

    BattleHud hud => node == null || node.Hud == null ? null : node.Hud;

    public override void OnPlay(Playable playable) { if (hud != null) hud.Clear(); }
    public override void OnFrame(Playable playable) => Show(alpha.Evaluate(playable.progress));
    public override void OnGraphStop(Playable playable) => Show(1);

    void Show(float opacity) { if (hud != null) hud.SetAlpha(opacity); }
}
