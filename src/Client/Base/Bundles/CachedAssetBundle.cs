namespace Ostrel.Base;

/// <summary>What tells one version of a bundle from another.</summary>
public record struct CachedAssetBundle(string name, Hash128 hash);
