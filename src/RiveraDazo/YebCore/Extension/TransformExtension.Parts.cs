/*
 * Hangs objects below a parent and reaches an object's components through its transform. The
 * parent methods set the parent first and the local values after it, because the change of parent
 * keeps the place in the world and so works out new local values. The component methods pass on to
 * the object's own, and the calls for a whole branch share one walk that borrows its list from a
 * pool.
 */
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

public static partial class TransformExtension
{
    // A parent that is not there leaves the object where it is; its place in the world stays in any case.
    public static void SetParentAndTrans(this Transform child, Transform pParent)
    {
        if (pParent != null) child.SetParent(pParent);
    }

    /// <summary>
    /// With a null parent the old parent stays, and the position is set relative to that one.
    /// </summary>
    public static void SetParentAndPos(this Transform pTran, Vector3 pLocalPos, Transform pParent)
    {
        pTran.SetParentAndTrans(pParent);
        pTran.localPosition = pLocalPos;
    }

    /// <param name="pLocalRot">Degrees.</param>
    public static void SetParentAndRot(this Transform pTran, Vector3 pLocalRot, Transform pParent)
    {
        pTran.SetParentAndTrans(pParent);
        pTran.localEulerAngles = pLocalRot;
    }

    /// <summary>
    /// The scale counts below the new parent: 1 under a parent of scale 2 shows at double size.
    /// </summary>
    public static void SetParentAndScale(this Transform pTran, Vector3 pLocalScale, Transform pParent)
    {
        pTran.SetParentAndTrans(pParent);
        pTran.localScale = pLocalScale;
    }

    /// <summary>Unlike the others, this one puts the object at the top of the scene when there is no parent.</summary>
    public static void SetParentAndTrans(this Transform child, Vector3 pLocalPos, Vector3 pLocalRot, Vector3 pLocalScale, Transform pParent)
    {
        child.SetParent(pParent);
        child.SetLocalPose(pLocalPos, Rotation.Euler(pLocalRot));
        child.localScale = pLocalScale;
    }

    /// <summary>
    /// A null parent takes the object out to the top of the scene, where the reset then puts it at
    /// the world's origin.
    /// </summary>
    public static void SetParentAndReset(this Transform child, Transform parent)
    {
        child.SetParent(parent);
        child.InitTransformLocal();
    }

    public static void SetActive(this Transform pTran, bool pFlag) => pTran.gameObject.SetActive(pFlag);
    /// <summary>
    /// Tells the object's own switch only: true even while a parent that is switched off hides it.
    /// </summary>
    public static bool IsActive(this Transform pTran) => pTran.gameObject.activeSelf;

    public static T AddComponent<T>(this Transform pTran) where T : Component => pTran.gameObject.AddComponent<T>();
    public static Component AddComponent(this Transform pTran, Type type) => pTran.gameObject.AddComponent(type);
    public static T AddCompIfNull<T>(this Transform pTran) where T : Component => pTran.gameObject.AddCompIfNull<T>();
    public static Component AddCompIfNull(this Transform pTran, Type type) => pTran.gameObject.AddCompIfNull(type);
    public static void SetCompEnable<T>(this Transform pTran, bool enabled) where T : Component => pTran.gameObject.SetCompEnable<T>(enabled);
    public static void SetCompEnable(this Transform pTran, Type type, bool enabled) => pTran.gameObject.SetCompEnable(type, enabled);
    public static void RemoveComp<T>(this Transform pTran) where T : Component => pTran.RemoveComp(typeof(T));

    /// <summary>
    /// One component of the type goes with each call; when there is none, nothing happens.
    /// </summary>
    public static void RemoveComp(this Transform pTran, Type type)
    {
        if (pTran.GetComponent(type).Exists(out Component found)) Destroy(found);
    }

    public static void PlayAllParticle(this Transform trans) => Each<ParticleSystem>(trans, particles => particles.Play());
    public static void SetAllRigidbodyKinematic(this Transform trans, bool isKinematic) => Each<Body>(trans, body => body.isKinematic = isKinematic);
    public static void ClearAllTrail(this Transform trans) => Each<TrailRenderer>(trans, trail => trail.Clear());

    /// <summary>
    /// Calls something on the components of one type in the branch, those on switched-off objects
    /// included.
    /// </summary>
    static void Each<T>(Transform trans, Action<T> call) where T : Component
    {
        List<T> found = ListPoolStatic<T>.Get();
        trans.GetComponentsInChildren(true, found);
        foreach (T one in found) call(one);
        // Goes back only after the loop, since the pool may lend the list to the next who asks,
        // even from within a call.
        ListPoolStatic<T>.Recycle(found);
    }
}
