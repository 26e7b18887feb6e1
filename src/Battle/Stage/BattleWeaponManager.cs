namespace Ostrel.Battle;

/// <summary>The places of summoned creatures and weapons.</summary>
[ScriptSlots]
public class BattleWeaponManager : BattleComponent
{
    /// <summary>0 to 11 by stage position; 13 and 14 are the weapons.</summary>
    public Dictionary<int, BattleActorNode> nodes = new();
    public List<BattleActorNode> nodeList = new();

    public BattleActorNode GetSummonedNode(int pos) => nodes.GetValueOrDefault(pos);
    public void RemapNodePosition(bool[] layout) { }
    public void WeaponBorn(int pos, string res) { }
}
