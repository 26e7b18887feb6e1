namespace Engine;

/// <summary>A picture on the bone of a flat figure.</summary>
public sealed class SpriteMesh : SpriteRenderer
{
    /// <summary>Whether a combiner draws it in its place. Ours never does, so it stays false unless code sets it.</summary>
    public bool combined;
}
