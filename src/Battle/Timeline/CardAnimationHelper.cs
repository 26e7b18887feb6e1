using Ostrel.Battle;

/// <summary>Lets clips colour flat figures that are no cards, by writing <see cref="color"/>.</summary>
public class CardAnimationHelper : Component
{
    public Color color = Color.white;
    Card card;
    SpriteMesh[] sprites = [];

    public override void Awake()
    {
        card = GetComponent<Card>();
        if (card == null) sprites = GetComponentsInChildren<SpriteMesh>();
    }

    public override void Update()
    {
        foreach (SpriteMesh sprite in sprites)
            if (sprite != null) sprite.color = color;
    }
}
