/*
 * Blends two colours along a curve and writes the result to the masked layers of the node's card,
 * then marks the colour for the card's reset.
 */
using Ostrel.Battle;

/// <summary>Takes a card from one colour to another.</summary>
[Serializable]
public class SpriteColorBehaviour : CardStateBehaviour
{
    public Color sourceColor = Color.white;
    public Color destColor = new(1, 1, 1, 0);
    public Curve curve = Curve.EaseInOut(0, 0, 1, 1);
    [NotStored] public LayerMask mask = -1;

    protected override void Show(float share)
    {
        node.card.SetSpriteColor(Color.Lerp(sourceColor, destColor, curve.Evaluate(share)), mask);
        node.card.MarkResetting(CardResetting.CardColor);
    }
}
