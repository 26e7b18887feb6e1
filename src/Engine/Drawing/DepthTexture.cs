namespace Engine;

/// <summary>What a camera offers to shaders besides its colours.</summary>
[Flags]
public enum DepthTexture { None = 0, Depth = 1, DepthNormals = 2 }
