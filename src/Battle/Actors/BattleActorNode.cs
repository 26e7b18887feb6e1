namespace Ostrel.Battle;

/// <summary>One of the places on the stage.</summary>
[ScriptSlots]
public class BattleActorNode : ActorNodeBase
{
    public BattleActorManager manager;
    public BattleHud Hud;
    public GameObject Frame;

    /// <summary>Where actors look here.</summary>
    public Vector3 torward;
    public BubbleStyle bubbleStyle;

    /// <summary>How strongly pulses of size act here.</summary>
    public float scaleAttenuation = 1;

    /// <summary>0 to 5 the lower side, 6 to 11 the upper, 13 and 14 weapons, -1 none.</summary>
    [NotStored] public int Position = -1;

    /// <summary>What attacks on the whole row aim at.</summary>
    public Transform row;

    /// <summary>What attacks on the whole side aim at.</summary>
    public Transform area;

    public void AutoAssignRenderOrder() { }
    public void SetScale(float scale) { }
    public void NotifyDead() { }
    public void NotifyRevive() { }
}
