namespace Engine;

/// <summary>What the pointer's ray meets in the two worlds of colliders.</summary>
static class ColliderRays
{
    public static bool Solid(Ray ray, float length, int layers, out GameObject hit, out float distance)
    {
        bool any = Physics.Raycast(ray, out RayHit found, length, layers);
        hit = any ? found.gameObject : null;
        distance = found.distance;
        return any;
    }

    /// <summary>Flat colliders are met where the ray crosses the plane at their object's z.</summary>
    public static bool Flat(Ray ray, float length, int layers, out GameObject hit, out float distance)
    {
        hit = null;
        distance = float.PositiveInfinity;
        if (ray.direction.z == 0) return false;
        Vector2 flat = new(ray.direction.x, ray.direction.y);
        foreach (RayHit2D candidate in Physics2D.RaycastAll(new Vector2(ray.origin.x, ray.origin.y), flat, flat.magnitude * length, layers))
        {
            float way = (candidate.transform.position.z - ray.origin.z) / ray.direction.z;
            if (way < 0 || way > length || way >= distance) continue;
            Vector3 crossing = ray.GetPoint(way);
            if (!candidate.collider.Contains(new Vector2(crossing.x, crossing.y))) continue;
            distance = way;
            hit = candidate.gameObject;
        }
        return hit is not null;
    }
}
