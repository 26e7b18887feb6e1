namespace GPUAnimationBaker.Engine;

/// <summary>A unit's own copy of a material.</summary>
public record struct RuntimeEcsMaterial(Material material, bool isShadow);
