/*
 * Adds missing components to an object, switches one on or off and hands the object back when it
 * is done with. Adding goes on to SceneExtension and handing back to PrefabPoolManager; only the
 * switching is decided here.
 */
using RiveraDazo.Kits;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Pool;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

public static class GameObjectExtension
{
    public static T AddCompIfNull<T>(this GameObject pObj) where T : Component => SceneExtension.AddCompIfNull<T>(pObj);
    public static Component AddCompIfNull(this GameObject pObj, Type type) => SceneExtension.AddCompIfNull(pObj, type);

    public static void SetCompEnable<T>(this GameObject pObj, bool enabled) where T : Component => pObj.SetCompEnable(typeof(T), enabled);

    /// <summary>Colliders and bodies are left as they are.</summary>
    public static void SetCompEnable(this GameObject pObj, Type type, bool enabled)
    {
        // One component found by the type is switched; an object without any stays as it is, with
        // no error.
        if (pObj.GetComponent(type).Exists(out Component found) && found is not (Collider or Collider2D or Body or Body2D)) found.enabled = enabled;
    }

    /// <summary>Gives the object back to the pool of its template, or ends it.</summary>
    public static void Recycle(this GameObject pObj, bool isDestroy = false)
    {
        if (isDestroy) PrefabPoolManager.Instance.Destroy(pObj);
        else PrefabPoolManager.Instance.Recycle(pObj);
    }
}
