/*
 * Holds shared timings and directions, and two tables that tie the codes of level files to ball
 * types.
 */
namespace vuskPimzoZadiEnter;

public static class Const
{
    public const float PAUSE_TIME = 5, BACKWARD_TIME = 1.3f;

    public static readonly Vector3[] direction = [Vector3.up, Vector3.down, Vector3.right, Vector3.left];

    /// <summary>How level files write the types of balls.</summary>
    public static readonly string[] ballTypeStrings = ["1", "2", "3", "4", "5", "h", "b", "p"];
    /// <summary>
    /// Runs parallel to ballTypeStrings, so both must keep the same order: "h" and Hidden are both
    /// at index 5.
    /// </summary>
    public static readonly Sphere.Type[] ballTypes =
    [
        Sphere.Type.Sphere1, Sphere.Type.Sphere2, Sphere.Type.Sphere3, Sphere.Type.Sphere4, Sphere.Type.Sphere5,
        Sphere.Type.Hidden, Sphere.Type.Black, Sphere.Type.Pusher,
    ];
}
