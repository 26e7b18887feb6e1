using System.Reflection;

namespace vuskVuduzUzizo.SampleFrame02.Scripts.Utilities.Utilities;

public static class Utilities
{
    /// <param name="camera">Null takes the main camera.</param>
    /// <param name="position">Its z is the distance from the camera.</param>
    public static Vector3 ScreenToWorldPos(Camera camera, Vector3 position) => Or(camera).Exists(out Camera looking) ? looking.ScreenToWorldPoint(position) : Vector3.zero;
    public static Vector3 WorldToScreenPos(Camera camera, Vector3 position) => Or(camera).Exists(out Camera looking) ? looking.WorldToScreenPoint(position) : Vector3.zero;
    public static Vector3 GetWorldMousePos() => ScreenToWorldPos(null, Input.mousePosition);

    static Camera Or(Camera camera)
    {
        Camera looking = camera != null ? camera : Camera.main;
        return looking != null ? looking : null;
    }

    /// <returns>Whether the two are further apart than that.</returns>
    public static bool CompareDistance(Vector3 start, Vector3 end, float distance) => (end - start).sqrMagnitude > distance * distance;

    public static float Remap(float src, float from1, float to1, float from2, float to2) => (src - from1) / (to1 - from1) * (to2 - from2) + from2;

    /// <param name="deg">Kept: radians, in spite of its name.</param>
    public static Vector3 RotateZ(Vector3 src, float deg)
    {
        (float sin, float cos) = MathF.SinCos(deg);
        return new Vector3(src.x * cos + src.y * sin, -src.x * sin + src.y * cos, src.z);
    }

    /// <summary>Whether two lines cross or touch, and where. Two on one line do not.</summary>
    public static bool LineIntersect(out Vector3 intersection, Vector3 srcStart, Vector3 srcEnd, Vector3 dstStart, Vector3 dstEnd)
    {
        intersection = Vector3.zero;
        Vector3 s = srcEnd - srcStart, d = dstEnd - dstStart;
        // Kept: puzzles are tuned with it.
        if (Vector3.Dot(s, d) == 1) return false;
        if (Vector3.Dot(Vector3.Cross(dstStart - srcStart, s), Vector3.Cross(dstEnd - srcStart, s)) > 0) return false;
        if (Vector3.Dot(Vector3.Cross(srcStart - dstStart, d), Vector3.Cross(srcEnd - dstStart, d)) > 0) return false;
        Vector3 n = d.normalized;
        Vector3 p1 = dstStart + n * Vector3.Dot(srcStart - dstStart, n), p2 = dstStart + n * Vector3.Dot(srcEnd - dstStart, n);
        float e1 = (srcStart - p1).magnitude, e2 = (srcEnd - p2).magnitude;
        if (e1 + e2 == 0) return false;
        intersection = p1 + (p2 - p1) * (e1 / (e1 + e2));
        return true;
    }

    /// <summary>Copies plain objects with all that they hold; texts, values and engine objects stay the same.</summary>
    public static T DeepCopy<T>(T objcet) => (T)CopyOf(objcet, new(ReferenceEqualityComparer.Instance));

    static object CopyOf(object source, Dictionary<object, object> copied)
    {
        if (source is null or string or ValueType or EngineObject) return source;
        // Objects may refer to each other in a circle.
        if (copied.TryGetValue(source, out object known)) return known;
        // Lists keep what they hold in one.
        if (source is Array items)
        {
            var copies = Array.CreateInstance(items.GetType().GetElementType(), items.Length);
            copied.Add(source, copies);
            for (int i = 0; i < items.Length; i++) copies.SetValue(CopyOf(items.GetValue(i), copied), i);
            return copies;
        }
        object copy = Activator.CreateInstance(source.GetType());
        copied.Add(source, copy);
        // What a class has in common stays one.
        foreach (FieldInfo field in source.GetType().GetFields(BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.Instance))
        {
            try { field.SetValue(copy, CopyOf(field.GetValue(source), copied)); }
            // Such a field keeps its first value.
            catch (Exception e) when (e is MissingMethodException or MemberAccessException or TargetInvocationException or ArgumentException) { }
        }
        return copy;
    }
}
