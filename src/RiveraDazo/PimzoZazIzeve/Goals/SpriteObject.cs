namespace ZAZIzeves.Scripts.Targets;

/// <summary>A sprite that counts for a goal. Goals show those with <see cref="uiSprite"/>.</summary>
[Serializable]
public class SpriteObject
{
    public Sprite icon;
    public bool uiSprite;
    public int count;
}
