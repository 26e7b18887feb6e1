namespace ZAZIzeves.Scripts.Items;

/// <summary>One picture for each colour.</summary>
[Serializable]
public class SpriteIcon
{
    public List<Sprite> _sprites = new();
}
