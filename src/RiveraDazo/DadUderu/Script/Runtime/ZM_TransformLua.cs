/*
 * Lets scripts move, turn and read a Transform with single floats. Setters build a whole vector
 * and assign it; getters give one coordinate, or all three as a tuple through Numbers. Those with
 * Local in their name work relative to the parent, the others in the world.
 */
namespace RiveraDazo.DadUderu.Script.Runtime;

/// <summary>Places and turns in plain numbers: scripts need no vectors.</summary>
public static class ZM_TransformLua
{
    /// <summary>
    /// One factor scales all three steps: 2, 0, 4 with a mult of 0.5 moves by 1, 0, 2.
    /// </summary>
    public static void TranslateXyz(Transform t, float x, float y, float z, float mult) => t.Translate(x * mult, y * mult, z * mult);

    public static void SetPositionXyz(Transform t, float x, float y, float z) => t.position = new Vector3(x, y, z);
    public static void SetLocalPositionXyz(Transform t, float x, float y, float z) => t.localPosition = new Vector3(x, y, z);
    public static void SetRotationEulerXyz(Transform t, float x, float y, float z) => t.eulerAngles = new Vector3(x, y, z);
    public static void SetLocalRotationEulerXyz(Transform t, float x, float y, float z) => t.localEulerAngles = new Vector3(x, y, z);

    /// <summary>
    /// Reads the whole place, changes one coordinate in the copy and writes it back, so the other
    /// two keep their values: from (1, 2, 3), a value of 9 gives (9, 2, 3).
    /// </summary>
    public static void SetPositionX(Transform t, float value) => t.position = t.position with { x = value };
    public static void SetPositionY(Transform t, float value) => t.position = t.position with { y = value };
    public static void SetPositionZ(Transform t, float value) => t.position = t.position with { z = value };
    public static void SetLocalPositionX(Transform t, float value) => t.localPosition = t.localPosition with { x = value };
    public static void SetLocalPositionY(Transform t, float value) => t.localPosition = t.localPosition with { y = value };
    public static void SetLocalPositionZ(Transform t, float value) => t.localPosition = t.localPosition with { z = value };

    public static float GetPositionX(Transform t) => t.position.x;
    public static float GetPositionY(Transform t) => t.position.y;
    public static float GetPositionZ(Transform t) => t.position.z;
    public static float GetLocalPositionX(Transform t) => t.localPosition.x;
    public static float GetLocalPositionY(Transform t) => t.localPosition.y;
    public static float GetLocalPositionZ(Transform t) => t.localPosition.z;

    public static (float, float, float) GetPositionXyz(Transform t) => Numbers(t.position);
    public static (float, float, float) GetLocalPositionXyz(Transform t) => Numbers(t.localPosition);
    public static (float, float, float) GetEulerAnglesXYZ(Transform t) => Numbers(t.eulerAngles);
    public static (float, float, float) GetLocalEulerAnglesXYZ(Transform t) => Numbers(t.localEulerAngles);

    /// <summary>
    /// The order x, y, z is what callers rely on, since the tuple's parts have no names.
    /// </summary>
    static (float, float, float) Numbers(Vector3 v) => (v.x, v.y, v.z);
}
