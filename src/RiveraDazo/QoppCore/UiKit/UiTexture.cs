namespace ZizedOzoziru.UiKit;

/// <summary>A picture that several elements show. It belongs to its atlas: who drops the last one ends nothing.</summary>
public sealed class UiTexture(Sprite sprite)
{
    public Sprite sprite { get; } = sprite;

    /// <summary>How many elements show it.</summary>
    public int refCount;
}
