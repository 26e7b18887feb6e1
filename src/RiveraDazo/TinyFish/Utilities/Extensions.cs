/*
 * Puts text checks, distance and screen helpers, and searches by name onto the types they serve,
 * as extension methods. The name searches all end in the Transform version of GetChildListByName,
 * which also looks at inactive objects and leaves out the node it starts from.
 */
namespace RiveraDazo.TinyFish.Utilities;

public static class StringExtension
{
    /// <summary>
    /// Can be called on a null reference: an extension call is a static call, so null arrives as an
    /// ordinary argument.
    /// </summary>
    public static bool IsNullOrEmpty(this string text) => string.IsNullOrEmpty(text);
    public static bool IsNotNullOrEmpty(this string text) => !string.IsNullOrEmpty(text);
    public static bool IsNullOrWhiteSpace(this string text) => string.IsNullOrWhiteSpace(text);
    public static bool IsNotNullOrWhiteSpace(this string text) => !string.IsNullOrWhiteSpace(text);
}

public static class TransformExtension
{
    public static float DistanceByTransform(this Transform a, Transform b) => Vector3.Distance(a.position, b.position);

    /// <summary>Where the main camera shows it.</summary>
    public static Vector2 WorldToUIPoint(this Transform node) => Camera.main.WorldToScreenPoint(node.position);
    public static Vector2 LocalWorldToUIPoint(this Transform node) => Camera.main.WorldToScreenPoint(node.localPosition);

    /// <summary>All below it with that name; each before its own children.</summary>
    public static List<Transform> GetChildListByName(this Transform node, string name) =>
        [.. node.GetComponentsInChildren<Transform>(true).Where(below => below != node && below.name == name)];
}

public static class GameObjectExtension
{
    /// <summary>
    /// A second call finds what the first one added, so repeating it does not pile up components.
    /// </summary>
    public static T AddOrGetComponent<T>(this GameObject holder) where T : Component => holder.GetComponent<T>().Exists(out T there) ? there : holder.AddComponent<T>();
    /// <summary>
    /// Keeps the order of the Transform search.
    /// </summary>
    public static List<GameObject> GetChildListByName(this GameObject holder, string name) => [.. holder.transform.GetChildListByName(name).Select(found => found.gameObject)];

    /// <summary>The first below it with that name, or null.</summary>
    public static Transform GetChildByName(this Transform node, string name) => node.GetChildListByName(name).FirstOrDefault();
}
