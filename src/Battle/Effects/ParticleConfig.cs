namespace Ostrel.Battle;

/// <summary>Places the parts of an effect between the caster and a target, by slots.</summary>
[ScriptSlots]
public class ParticleConfig : Component
{
    public void Reset() { }
    public void Initialize(bool isMain, BattleActorNode node) { }
    public void Tweak(BattleActorNode source, BattleActorNode dest) { }
}
