namespace Engine;

/// <summary>Sprites by name. Every picture with sprites is one; a ".spriteatlas" file lists sprites and whole pictures.</summary>
public sealed class SpriteAtlas : EngineObject
{
    readonly List<Sprite> sprites = new();

    public int spriteCount => sprites.Count;

    internal void Add(Sprite sprite) => sprites.Add(sprite);

    /// <summary>Null when there is none of this name.</summary>
    public Sprite GetSprite(string name) => sprites.Find(s => s.name == name);

    /// <summary>Fills the caller's array and says how many sprites it got.</summary>
    public int GetSprites(Sprite[] into)
    {
        int count = Math.Min(into.Length, sprites.Count);
        sprites.CopyTo(0, into, 0, count);
        return count;
    }
}
