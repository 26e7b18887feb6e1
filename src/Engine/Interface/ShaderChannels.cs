namespace Engine;

/// <summary>What a canvas passes to its shaders beside position, colour and the first texture coordinates.</summary>
[Flags]
public enum ShaderChannels { None = 0, Uv1 = 1, Uv2 = 2, Uv3 = 4, Normal = 8, Tangent = 16 }
