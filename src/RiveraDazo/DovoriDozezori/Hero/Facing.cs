namespace DovoriDozezoriEnter;

/// <summary>The four ways on a board, by the numbers that hero, enemies and pads share: left, right, up, down.</summary>
public static class Facing
{
    public static readonly Vector3[] Ways = [Vector3.left, Vector3.right, Vector3.forward, Vector3.back];

    /// <summary>Degrees around y.</summary>
    public static readonly float[] Turns = [-90, 90, 0, 180];

    /// <summary>In front of a thing that was hit from this way: so far off its face, on the walker's own line.</summary>
    public static Vector3 Before(int way, Vector3 hit, Vector3 own, float distance, float height = 0) => way switch
    {
        0 => new(hit.x + distance, height, own.z),
        1 => new(hit.x - distance, height, own.z),
        2 => new(own.x, height, hit.z - distance),
        _ => new(own.x, height, hit.z + distance),
    };
}
