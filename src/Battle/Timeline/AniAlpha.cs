using Ostrel.Battle;

/// <summary>Lets clips fade a card, by writing <see cref="alpha"/>.</summary>
public class AniAlpha : Component
{
    public float alpha = 1;
    public Card card;

    public override void Update() { if (card != null) card.SetSpriteAlpha(alpha, -1); }
}
