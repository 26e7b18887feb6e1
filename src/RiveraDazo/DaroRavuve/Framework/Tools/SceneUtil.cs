namespace vuskDaroRavuve.Scripts.Framework.Tools;

public static class SceneUtil
{
    public static void DestroyAllChildren(Transform node)
    {
        for (int i = node.childCount - 1; i >= 0; i--) DestroyNow(node.GetChild(i).gameObject);
    }

    /// <summary>The follower's place, drawn towards the target where it is too far away.</summary>
    public static Vector3 GetFollowPoint(Vector3 target, Vector3 followPoint, float maxFollowDistance)
    {
        Vector3 away = followPoint - target;
        return away.magnitude <= maxFollowDistance ? followPoint : target + away.normalized * maxFollowDistance;
    }

    /// <summary>Those in front first, each time the upper ones before the lower ones, the right before the left.</summary>
    public static Vector3[] GetBounds8Points(Bounds bounds)
    {
        var points = new Vector3[8];
        for (int i = 0; i < 8; i++)
            points[i] = bounds.center + Vector3.Scale(bounds.extents, new Vector3((i & 1) == 0 ? 1 : -1, (i & 2) == 0 ? 1 : -1, (i & 4) == 0 ? 1 : -1));
        return points;
    }

    public static bool IsBoundIntersect(Bounds a, Bounds b) => a.Intersects(b);

    /// <summary>Whether a corner of the first lies in the second.</summary>
    public static bool IsBoundIntersect2(Bounds a, Bounds b) => GetBounds8Points(a).Any(b.Contains);

    /// <param name="colorString">As in web pages, with or without "#".</param>
    public static Color ParseColor(string colorString, Color defaultColor) =>
        Color.TryParse(colorString.StartsWith('#') ? colorString : "#" + colorString, out Color color) ? color : defaultColor;

    /// <summary>Adds what is missing; null for a missing component.</summary>
    public static T SafeGetComponent<T>(Component component) where T : Component =>
        component == null ? null : component.TryGetComponent(out T found) ? found : component.gameObject.AddComponent<T>();
}
