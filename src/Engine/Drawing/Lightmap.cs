namespace Engine;

/// <summary>Light that was painted for a scene. Kept for those who list it; the desktop's drawing lights things itself.</summary>
public sealed record Lightmap(Texture color, Texture direction = null, Texture shadowMask = null);
