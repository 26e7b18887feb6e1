namespace KnifeKing;

/// <summary>What ends a level when the knife touches it.</summary>
static class Deadly
{
    /// <summary>The blade, and whatever else of the knife has the second tag.</summary>
    public static bool IsFor(Collider part) => part.tag is Knife.BladeTag or "tag2";
}
