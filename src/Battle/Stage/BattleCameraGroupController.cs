namespace Ostrel.Battle;

/// <summary>Weighs what the battle's camera keeps in view.</summary>
[ScriptSlots]
public class BattleCameraGroupController : Component
{
    public FoucesInfo defualt = new(1, 0.5f);
    public FoucesInfo attacker = new(1, 2);
    public FoucesInfo defender = new(1.5f, 2);
    public FoucesInfo skill = new(1.8f, 3);

    public void Add(Transform _node, float _radius) { }
    public void Add(BattleActorNode node) { }
    public void SetWeight(Transform _target, float _weight, float _radius) { }
    public void SetFocuse(BattleActorNode node, FoucesInfo _info) { }
    public void AttackFouces(BattleActorNode node) { }
    public void DefendFouces(BattleActorNode node) { }
    public void SkillFouces(BattleActorNode node) { }
    public void Recover() { }
    public void Stop() { }
}
