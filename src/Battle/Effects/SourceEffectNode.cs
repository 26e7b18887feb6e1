namespace Ostrel.Battle;

/// <summary>A part where the caster's effects start.</summary>
[ScriptSlots, Serializable]
public class SourceEffectNode : PointEffectNode
{
    /// <summary>From the card's own place, in sizes of the card; zero takes its casting point.</summary>
    public Vector3 offset;
    public bool PreviewPosition;
}
