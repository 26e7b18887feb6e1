namespace Engine;

/// <summary>Light that was painted for a scene. Only its colours are drawn; directions and masks are kept for those who list them.</summary>
public sealed record Lightmap(Texture color, Texture direction = null, Texture shadowMask = null);
