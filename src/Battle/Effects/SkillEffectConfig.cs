namespace Ostrel.Battle;

/// <summary>Places the parts of a skill's effect between the caster and a target.</summary>
[ScriptSlots]
public class SkillEffectConfig : Component
{
    /// <summary>Flying parts are rolled by half a turn.</summary>
    [NotStored] public bool flyEffectNeedReverse;

    /// <summary>Parts were destroyed, so the instance must not go back to its pool.</summary>
    [NotStored] public bool needDestroy;
    public static bool isOpenDestroy2;
    public static bool isOpenTimelineActiveControl = true;

    /// <param name="index">0 shows all parts; the others show what every target gets.</param>
    /// <param name="node">The caster's.</param>
    public void Initialize(int index, ActorNodeBase node) { }
    public void Tweak(BattleActorNode source, BattleActorNode dest) { }
    public void Tweak(ActorNodeBase uiNode) { }
    public void Reset() { }
    public void RepairTimeline() { }
}
