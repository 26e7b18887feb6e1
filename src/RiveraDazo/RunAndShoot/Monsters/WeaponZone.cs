namespace RunAndShootEnter;

/// <summary>The box in which the hero shoots at somebody: around an anchor, and from there towards the hero.</summary>
static class WeaponZone
{
    /// <summary>He may stand so much lower.</summary>
    const float Below = 3;

    /// <param name="size">Width, height and depth.</param>
    /// <returns>There is an anchor, and so a zone.</returns>
    public static bool Of(Transform anchor, Vector3 size, out Vector3 areaMin, out Vector3 areaMax)
    {
        (areaMin, areaMax) = (default, default);
        if (anchor == null) return false;
        Vector3 b = anchor.position;
        areaMin = new Vector3(b.x - size.x / 2, b.y, b.z - size.z);
        areaMax = new Vector3(b.x + size.x / 2, b.y + size.y, b.z);
        return true;
    }

    public static bool Holds(Transform anchor, Vector3 size, Vector3 point) => Of(anchor, size, out Vector3 least, out Vector3 most)
        && point.x >= least.x && point.x <= most.x && point.y >= least.y - Below && point.y <= most.y && point.z >= least.z && point.z <= most.z;
}
