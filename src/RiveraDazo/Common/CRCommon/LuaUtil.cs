/*
 * Moves, turns and scales scene objects and draws random numbers from plain arguments, so that a
 * caller need not build vectors or rotations. The setters write straight to the object's transform
 * and keep nothing. Those with "local" in their names measure from the parent, the others from the
 * world.
 */
namespace CRCommon;

/// <summary>Short ways for scripts, which pass plain numbers.</summary>
public static class LuaUtil
{
    public static void SetPosition(GameObject obj, float x, float y, float z) => obj.transform.position = new Vector3(x, y, z);
    public static void SetPosition(GameObject obj, Vector3 vector3) => obj.transform.position = vector3;
    public static void SetLocalPosition(GameObject obj, float x, float y, float z) => obj.transform.localPosition = new Vector3(x, y, z);
    public static void SetLocalPosition(GameObject obj, Vector3 vector3) => obj.transform.localPosition = vector3;
    /// <summary>
    /// The numbers are the parts of a quaternion, not angles: 0, 0, 0, 1 means no turn.
    /// </summary>
    public static void SetRotation(GameObject obj, float x, float y, float z, float w) => obj.transform.rotation = new Rotation(x, y, z, w);
    public static void SetlocalRotation(GameObject obj, float x, float y, float z, float w) => obj.transform.localRotation = new Rotation(x, y, z, w);
    public static void SetLocalScale(GameObject obj, float x, float y, float z) => obj.transform.localScale = new Vector3(x, y, z);

    /// <summary>Both ends may come.</summary>
    public static float RandomChange(float start, float end) => Chance.Range(start, end);
}
