/*
 * Drives a card's dissolve amount from a curve over the clip's progress. OnPlay marks the card for
 * resetting, OnFrame writes the amount, and OnGraphStop writes 0 if autoReset is set.
 */
using Ostrel.Battle;

/// <summary>Dissolves a card.</summary>
[Serializable]
public class CardDissolveBehaviour : TimelineBehaviour
{
    public Curve dissolve = Curve.EaseInOut(0, 0, 1, 1);

    /// <summary>The card is whole again when the skill stops.</summary>
    public bool autoReset = true;
    [NotStored] public BattleActorNode node;

    /// <summary>
    /// Checked anew at each use, so without a node or card the steps do nothing.
    /// </summary>
    Card card => node == null || node.card == null ? null : node.card;

    public override void OnPlay(Playable playable) { if (card != null) card.MarkResetting(CardResetting.CardDisslove); }
    public override void OnFrame(Playable playable) => Show(dissolve.Evaluate(playable.progress));
    public override void OnGraphStop(Playable playable) { if (autoReset) Show(0); }

    void Show(float amount) { if (card != null) card.SetDissolve(amount); }
}
