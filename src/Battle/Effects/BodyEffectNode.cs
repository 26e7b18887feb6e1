namespace Ostrel.Battle;

/// <summary>A part that goes with the caster or one of its bones.</summary>
[ScriptSlots, Serializable]
public class BodyEffectNode : EffectNode
{
    /// <summary>"null" or nothing: the card itself.</summary>
    public string BoneName = "null";

    /// <summary>Turns with it too.</summary>
    public bool synAngle = true;

    public BodyEffectNode() => needScale = true;

    internal bool hasBone => !string.IsNullOrEmpty(BoneName) && BoneName != "null";
}
