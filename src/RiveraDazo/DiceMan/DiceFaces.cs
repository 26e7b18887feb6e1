namespace DiceMan;

/// <summary>What a die shows and what it counts for.</summary>
public static class DiceFaces
{
    static readonly (Vector3 way, int number)[] faces =
        [(Vector3.up, 6), (Vector3.down, 1), (Vector3.left, 5), (Vector3.right, 3), (Vector3.forward, 4), (Vector3.back, 2)];

    /// <summary>The number on top.</summary>
    public static int Top(Rotation die) => TopFace(die).number;

    /// <summary>The same side on top, and the die flat on the ground.</summary>
    public static Rotation Lying(Rotation die) => Rotation.FromToRotation(die * TopFace(die).way, Vector3.up) * die;

    static (Vector3 way, int number) TopFace(Rotation die) => faces.MinBy(face => Vector3.Angle(die * face.way, Vector3.up));

    /// <summary>The men that come out. There is always one.</summary>
    public static int Count(int face, CountAreaType type, int count) => Math.Max(1, type switch
    {
        CountAreaType.Jia => face + count,
        CountAreaType.Jian => face - count,
        CountAreaType.Cheng => face * count,
        CountAreaType.Chu => count == 0 ? 0 : face / count,
        _ => face,
    });
}
