/*
 * Sets the layer of a whole tree, and gets a component, adding it where the object has none.
 */
namespace ZizedOzoziru.QoppGame;

public static class GameObjectUtil
{
    /// <summary>For an object and all below it.</summary>
    public static void SetAllLayer(Transform trans, int newLayer)
    {
        trans.gameObject.layer = newLayer;
        foreach (Transform child in trans) SetAllLayer(child, newLayer);
    }

    internal static T FindOrAdd<T>(this Component on) where T : Component => on.gameObject.FindOrAdd<T>();
    /// <summary>
    /// A component found keeps its settings; a second call adds none.
    /// </summary>
    internal static T FindOrAdd<T>(this GameObject on) where T : Component => on.GetComponent<T>().Exists(out T found) ? found : on.AddComponent<T>();
}
