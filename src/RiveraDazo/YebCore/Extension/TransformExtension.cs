/*
 * Reads and sets single parts of a transform: layer, position, angles and scale. The setters for
 * one axis read the whole vector, change one number through With and assign the vector back, since
 * the property takes only whole vectors. Names with Local count below the parent, and SetPosition
 * counts in the world. The Zome methods multiply the scale that is there, where the SetLocalScale
 * methods replace it.
 */
namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

/// <summary>Short ways to places, turns and sizes. Parents, components and searches stand in files of their own.</summary>
public static partial class TransformExtension
{
    public static int GetGOInstanceID(this Transform t) => t.gameObject.instanceId;
    public static int GetLayer(this Transform t) => t.gameObject.layer;

    /// <summary>
    /// Sets the whole branch, switched-off objects included, and overwrites layers that differed
    /// below.
    /// </summary>
    public static void SetLayerRecursively(this Transform t, int layer)
    {
        t.gameObject.layer = layer;
        foreach (Transform child in t) child.SetLayerRecursively(layer);
    }

    /// <summary>
    /// The axis is 0 for x, 1 for y and 2 for z. The result has an effect only once it is assigned
    /// back to the property.
    /// </summary>
    static Vector3 With(this Vector3 v, int axis, float value)
    {
        v[axis] = value;
        return v;
    }

    public static void SetPositionX(this Transform t, float v) => t.position = t.position.With(0, v);
    public static void SetPositionY(this Transform t, float v) => t.position = t.position.With(1, v);
    public static void SetPositionZ(this Transform t, float v) => t.position = t.position.With(2, v);

    public static void SetLocalPosX(this Transform pTran, float v) => pTran.localPosition = pTran.localPosition.With(0, v);
    public static void SetLocalPosY(this Transform pTran, float v) => pTran.localPosition = pTran.localPosition.With(1, v);
    public static void SetLocalPosZ(this Transform pTran, float v) => pTran.localPosition = pTran.localPosition.With(2, v);
    public static void SetLocalPos(this Transform pTran, float x, float y, float z) => pTran.localPosition = new Vector3(x, y, z);
    /// <summary>
    /// Adds to the height and does not set it: at y 3, a newY of 2 gives 5.
    /// </summary>
    public static void SetLocalPositionYAdd(this Transform t, float newY) => t.localPosition += new Vector3(0, newY, 0);

    // Degrees.
    public static void SetLocalRotX(this Transform pTran, float v) => pTran.localEulerAngles = pTran.localEulerAngles.With(0, v);
    public static void SetLocalRotY(this Transform pTran, float v) => pTran.localEulerAngles = pTran.localEulerAngles.With(1, v);
    public static void SetLocalRotZ(this Transform pTran, float v) => pTran.localEulerAngles = pTran.localEulerAngles.With(2, v);
    public static void SetLocalRot(this Transform pTran, float x, float y, float z) => pTran.localEulerAngles = new Vector3(x, y, z);

    public static void SetLocalScaleX(this Transform pTran, float v) => pTran.localScale = pTran.localScale.With(0, v);
    public static void SetLocalScaleY(this Transform pTran, float v) => pTran.localScale = pTran.localScale.With(1, v);
    public static void SetLocalScaleZ(this Transform pTran, float v) => pTran.localScale = pTran.localScale.With(2, v);
    public static void SetLocalScale(this Transform pTran, float x, float y, float z) => pTran.localScale = new Vector3(x, y, z);
    /// <summary>
    /// Multiplying cannot bring an object back from here, as zero times any factor stays zero; set
    /// a scale instead.
    /// </summary>
    public static void SetLocalScaleZero(this Transform t) => t.localScale = Vector3.zero;

    // Multiplies the size. (The names are fixed: "zoom" is meant.)
    public static void ZomeLocalScaleX(this Transform pTran, float f) => pTran.ZomeLocalScale(f, 1, 1);
    public static void ZomeLocalScaleY(this Transform pTran, float f) => pTran.ZomeLocalScale(1, f, 1);
    public static void ZomeLocalScaleZ(this Transform pTran, float f) => pTran.ZomeLocalScale(1, 1, f);
    /// <summary>
    /// Works axis by axis: (1, 2, 3) with the factors (2, 1, 1) becomes (2, 2, 3). Calls add up, so
    /// doubling twice gives four times the size.
    /// </summary>
    public static void ZomeLocalScale(this Transform pTran, float x, float y, float z) => pTran.localScale = Vector3.Scale(pTran.localScale, new Vector3(x, y, z));
    public static void ZomeLocalScale(this Transform pTran, float f) => pTran.localScale *= f;

    /// <summary>
    /// Puts the object exactly onto its parent: no offset, no turn, and a scale of one.
    /// </summary>
    public static void InitTransformLocal(this Transform trans)
    {
        trans.SetLocalPose(Vector3.zero, Rotation.identity);
        trans.localScale = Vector3.one;
    }

    /// <summary>Place and turn in the world, and the size below the parent.</summary>
    public static void CopyWorldTo(this Transform srcTrans, Transform destTrans)
    {
        destTrans.SetPose(srcTrans.position, srcTrans.rotation);
        // The parents' scales are not evened out: a local scale of 1 copied to an object whose
        // parent has scale 2 shows there at double size.
        destTrans.localScale = srcTrans.localScale;
    }
}
