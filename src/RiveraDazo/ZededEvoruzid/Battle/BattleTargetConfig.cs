namespace ZizedOzoziru.QoppGame;

/// <summary>Keeps a target's record on its object.</summary>
public class BattleTargetConfig : Component
{
    public TargetItem targetItem;
}
