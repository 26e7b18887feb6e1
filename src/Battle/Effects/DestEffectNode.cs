namespace Ostrel.Battle;

/// <summary>A part at the target.</summary>
[ScriptSlots, Serializable]
public class DestEffectNode : PointEffectNode
{
    /// <summary>Flying parts aim here.</summary>
    public bool isMainTarget;

    /// <summary>Whether every target gets it, and not the first alone.</summary>
    public bool NeedClone => CreatePoint == RangeType.Point;
}
