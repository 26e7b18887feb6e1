namespace Engine;

/// <summary>What a pixel of a target holds.</summary>
public enum TargetFormat
{
    /// <summary>Four channels of 8 bits.</summary>
    Color,
    /// <summary>Red alone, 8 bits.</summary>
    Single,
    /// <summary>Four floats of 16 bits.</summary>
    Half,
    /// <summary>Four floats of 32 bits.</summary>
    Float,
}
