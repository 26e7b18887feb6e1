namespace Ostrel.Battle;

/// <summary>Who acts on whom in a card's present attack.</summary>
[ScriptSlots]
public class ActingConfig
{
    public BattleActorNode ActingNode;

    /// <summary>The first one is the aim of a move.</summary>
    public List<BattleActorNode> TargetNodes = new();

    /// <summary>The move starts where the card is, and not at its node.</summary>
    public bool moveFromOrigin;
    public AttachBoolConfig AttachBool;
    public e_MoveTo moveTo;
}
