namespace Ostrel.Battle;

/// <summary>The effects of lasting buffs.</summary>
[ScriptSlots]
public class BattleFxManager : BattleComponent
{
    public void AddBuffFx(BattleActorNode node, int id, int level, GameObject prefab) { }
    public void RemoveBuffFx(BattleActorNode node, int id, int level) { }
    public void ClearBuffFx(BattleActorNode node) { }
}
