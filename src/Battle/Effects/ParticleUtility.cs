namespace Ostrel.Battle;

[ScriptSlots]
public class ParticleUtility
{
    public static Rotation GetRotation(Vector3 A, Vector3 B) => Rotation.identity;
    public static void ReplaceMeshForNode(GameObject instance, BattleActorNode node) { }
}
