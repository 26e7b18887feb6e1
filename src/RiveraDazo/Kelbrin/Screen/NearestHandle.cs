namespace RiveraDazo.Kelbrin;

/// <summary>Handles are larger than what they move. Where some overlap, the finger gets the one whose thing is nearest.</summary>
public class NearestHandle : Component, IRaycastFilter
{
    /// <summary>From the line in the handle's middle, along which its thing lies. Beside the handle it is endless.</summary>
    float Distance(Vector2 screen, Camera camera)
    {
        var area = (Rectangle)transform;
        if (!area.ScreenToLocal(screen, camera, out Vector2 place) || !area.rect.Contains(place)) return float.PositiveInfinity;
        float half = MathF.Max(0, area.rect.width - area.rect.height) / 2;
        return new Vector2(place.x - Math.Clamp(place.x, -half, half), place.y).magnitude;
    }

    public bool IsRaycastLocationValid(Vector2 sp, Camera eventCamera)
    {
        float own = Distance(sp, eventCamera);
        return transform.parent.GetComponentsInChildren<NearestHandle>().All(other => other.Distance(sp, eventCamera) >= own);
    }
}
