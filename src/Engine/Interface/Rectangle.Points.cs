namespace Engine;

public partial class Rectangle
{
    /// <summary>Where a screen point meets the plane of this rectangle, in its own space.</summary>
    /// <param name="screen">Pixels from the lower left corner.</param>
    /// <param name="camera">The camera that shows the canvas; null for an overlay.</param>
    /// <param name="local">The point; zero when there is none.</param>
    /// <returns>False when the plane is not in sight there.</returns>
    public bool ScreenToLocal(Vector2 screen, Camera camera, out Vector2 local)
    {
        local = Vector2.zero;
        if (!ScreenToWorld(screen, camera, out Vector3 world)) return false;
        Matrix back = worldToLocal;
        if (back.m33 == 0) return false; // Scaled to nothing.
        local = back.MultiplyPoint3x4(world);
        return true;
    }

    /// <summary>Where on this rectangle something in the world is seen, in its own space.</summary>
    /// <param name="eye">The camera that shows the world.</param>
    /// <param name="camera">The camera that shows the canvas; null for an overlay.</param>
    public Vector2 SeenAt(Vector3 world, Camera eye, Camera camera = null)
    {
        ScreenToLocal(eye.WorldToScreenPoint(world), camera, out Vector2 local);
        return local;
    }

    /// <summary>Where a screen point meets the plane of this rectangle, in the world.</summary>
    public bool ScreenToWorld(Vector2 screen, Camera camera, out Vector3 world)
    {
        Ray ray = CanvasView.Ray(screen, camera);
        Vector3 normal = rotation * Vector3.back;
        float speed = Vector3.Dot(ray.direction, normal);
        float distance = speed is > -1e-6f and < 1e-6f ? float.NaN : Vector3.Dot(position - ray.origin, normal) / speed;
        // An overlay has no eye that things could be behind of.
        bool met = camera is null ? !float.IsNaN(distance) : distance >= 0;
        world = met ? ray.GetPoint(distance) : Vector3.zero;
        return met;
    }

    /// <summary>Whether a screen point lies inside, seen through the camera; null for an overlay.</summary>
    public bool Contains(Vector2 screen, Camera camera = null) => ScreenToLocal(screen, camera, out Vector2 local) && rect.Contains(local);
}
