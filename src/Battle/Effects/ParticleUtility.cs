namespace Ostrel.Battle;

[ScriptSlots]
public class ParticleUtility
{
    /// <summary>
    /// Turns an attacker roughly from A towards B. Kept: it is no exact aiming, and its parts are not of length 1; that is
    /// made up for where it is used.
    /// </summary>
    public static Rotation GetRotation(Vector3 A, Vector3 B)
    {
        Vector3 way = B - A;
        if (way.z == 0) return Rotation.identity;
        float angle = Vector3.Angle(new Vector3(0, 0, way.z), way);
        if (way.x * way.z < 0) angle = -angle;
        return new Rotation(0, angle * MathF.PI / 360, 0, 1);
    }

    /// <summary>Kept for its callers: effects look alike on all nodes.</summary>
    public static void ReplaceMeshForNode(GameObject instance, BattleActorNode node) { }
}
