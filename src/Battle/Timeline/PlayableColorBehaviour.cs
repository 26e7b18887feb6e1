using Ostrel.Battle;

/// <summary>Takes a card from one colour to another, and leaves it so until the card's reset.</summary>
[Serializable]
public class PlayableColorBehaviour : TimelineBehaviour
{
    public Color sourceColor = Color.white;
    public Color destColor = new(1, 1, 1, 0);
    public Curve curve = Curve.EaseInOut(0, 0, 1, 1);
    [NotStored] public GameObject go;
    [NotStored] public Card card;

    public override void OnGraphStart(Playable playable) => card = go == null ? null : go.GetComponent<Card>();

    public override void OnFrame(Playable playable)
    {
        if (card == null) return;
        card.SetSpriteColor(Color.Lerp(sourceColor, destColor, curve.Evaluate(playable.progress)), -1);
        card.MarkResetting(CardResetting.CardColor);
    }
}
