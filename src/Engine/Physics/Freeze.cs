namespace Engine;

/// <summary>World axes along which or about which a body does not move.</summary>
[Flags]
public enum Freeze
{
    None = 0,
    PositionX = 1,
    PositionY = 2,
    PositionZ = 4,
    RotationX = 8,
    RotationY = 16,
    RotationZ = 32,
    Position = 7,
    Rotation = 56,
    All = 63,
}
