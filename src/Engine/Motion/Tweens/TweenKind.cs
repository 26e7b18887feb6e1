namespace Engine;

/// <summary>What a <see cref="TweenPlayer"/> changes.</summary>
public enum TweenKind
{
    /// <summary>The local position; of interface elements the anchored one.</summary>
    Position,
    /// <summary>The position in the world.</summary>
    WorldPosition,
    /// <summary>The local rotation through all turns, in degrees.</summary>
    Rotation,
    Scale,
    /// <summary>Width and height of an interface element.</summary>
    Size,
    /// <summary>Of a graphic, a sprite or a material of its own.</summary>
    Color,
    /// <summary>Of a group, a graphic or a sprite.</summary>
    Alpha,
    /// <summary>The fill amount of an image.</summary>
    Fill,
}
