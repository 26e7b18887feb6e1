/*
 * Gets or adds a component, and finds descendants by name through the Transform extension of the
 * same name.
 */
namespace RiveraDazo.TinyFish.Utilities;

public static class GameObjectExtension
{
    public static T AddOrGetComponent<T>(this GameObject holder) where T : Component => holder.GetComponent<T>().Exists(out T there) ? there : holder.AddComponent<T>();
    /// <summary>
    /// Inactive descendants count too, because the Transform search asks for them.
    /// </summary>
    public static List<GameObject> GetChildListByName(this GameObject holder, string name) => [.. holder.transform.GetChildListByName(name).Select(found => found.gameObject)];

    /// <summary>The first below it with that name, or null.</summary>
    public static Transform GetChildByName(this Transform node, string name) => node.GetChildListByName(name).FirstOrDefault();
}
