namespace Ostrel.Battle;

/// <summary>One part of a skill's effect and how it is placed.</summary>
[ScriptSlots, Serializable]
public class EffectNode
{
    public GameObject m_Effect;

    /// <summary>The part takes the size of the actor's card.</summary>
    public bool needScale;
}
