namespace Ostrel.Battle;

/// <summary>Where cards show that jump out of their places.</summary>
[ScriptSlots]
public class BattleJumpoutManager : BattleComponent
{
    public Bounds GetJumpBounds(BattleActorNode node) => default;
    public Transform AllocJumpoutNode() => null;
    public void ReleaseJumpoutNode(Transform jumpoutNode) { }
}
