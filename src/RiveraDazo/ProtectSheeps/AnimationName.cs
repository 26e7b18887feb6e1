namespace ProtectSheeps;

/// <summary>What every figure can do. Some can do more.</summary>
public static class AnimationName
{
    public const string Idle = "idle", Walk = "walk";
}
