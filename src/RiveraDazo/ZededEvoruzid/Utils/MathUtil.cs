namespace ZizedOzoziru.QoppGame;

public static class MathUtil
{
    /// <summary>Where a ray meets a plane. One beside the plane never does, and gives no usable point.</summary>
    /// <param name="ground">The plane's normal, and its distance from the origin along it.</param>
    public static Vector3 ProbeGround(Ray r, Vector4 ground)
    {
        var normal = new Vector3(ground.x, ground.y, ground.z);
        return r.origin + r.direction * ((ground.w - Vector3.Dot(normal, r.origin)) / Vector3.Dot(normal, r.direction));
    }
}
