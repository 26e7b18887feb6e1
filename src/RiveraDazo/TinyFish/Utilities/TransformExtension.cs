namespace RiveraDazo.TinyFish.Utilities;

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
