namespace Ostrel.Battle;

/// <summary>Places around a node of the stage; where one is missing, the node's own.</summary>
static class StagePoints
{
    public static Vector3 Row(BattleActorNode node) => node == null ? Vector3.zero : Of(node.row, node);
    public static Vector3 Area(BattleActorNode node) => node == null ? Vector3.zero : Of(node.area, node);
    public static Vector3 Center(BattleActorNode node) => node == null ? Vector3.zero : Of(node.manager == null ? null : node.manager.center, node);

    static Vector3 Of(Transform anchor, BattleActorNode node) => anchor == null ? node.transform.position : anchor.position;
}
