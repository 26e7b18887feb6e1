/*
 * Computes coin positions for a pattern without creating anything. GenerateGoldPositions turns the
 * hero's speed into the length and height of an arc or lane change, and GetGoldPoints picks a
 * function from coin index to offset and adds each offset to the start. Offsets follow the world's
 * axes, with the road along z.
 */
namespace RunAndShootEnter;

/// <summary>Where the coins of a pattern lie.</summary>
public static class GoldSpawnAction
{
    public enum AlignMode { Linear = 1, HalfCircle, LeftFirst, RightFirst, Spiral }

    /// <summary>Seconds.</summary>
    public const float ChangeLaneTime = 0.2f;
    public const float SpiralRadius = 5;

    /// <summary>Coins of one turn.</summary>
    public const int AveragePointInOneSpiralCircle = 25;

    /// <summary>Seconds of a jump, over which an arc reaches.</summary>
    const float JumpTime = 0.8f;

    /// <param name="fSpeed">Of the hero: lane changes and arcs grow with it.</param>
    public static List<Vector3> GenerateGoldPositions(AlignMode alignMode, Vector3 position, int GoldCount, float LinearAlignLength, float RotateAngle, float fSpeed)
    {
        (float distance, float height) = alignMode switch
        {
            AlignMode.LeftFirst or AlignMode.RightFirst => (fSpeed * ChangeLaneTime, 0),
            AlignMode.HalfCircle => (fSpeed * JumpTime, SceneGen.Instance.Gravity * JumpTime * JumpTime / 8),
            _ => (0, 0),
        };
        // At speed 40 a lane change takes 40 * 0.2 = 8 units and an arc 40 * 0.8 = 32. The arc's
        // height is the peak of a jump of that duration under the same gravity.
        return GetGoldPoints(position, alignMode, GoldCount, LinearAlignLength, RotateAngle, distance, height);
    }

    /// <param name="RotateAngle">Degrees by which a row climbs.</param>
    /// <param name="fDistance">Along the road, of an arc or a change of the lane.</param>
    public static List<Vector3> GetGoldPoints(Vector3 spawnerPos, AlignMode alignMode, int iPointNum, float LinearAlignLength, float RotateAngle, float fDistance, float fHeight)
    {
        // A single coin has no gaps, and the divisions by iPointNum - 1 below would fail. A count
        // of 0 also yields one position.
        if (iPointNum < 2) return [spawnerPos];
        // The factor turns degrees into radians. Five coins over a length of 20 have four gaps of
        // 5.
        float angle = RotateAngle * 0.017453292f, half = fDistance / 2, step = LinearAlignLength / (iPointNum - 1);
        float up = MathF.Sin(angle), ahead = MathF.Cos(angle);
        Func<int, Vector3> place = alignMode switch
        {
            AlignMode.Linear => i => new Vector3(0, step * i * up, step * i * ahead),
            AlignMode.HalfCircle => i =>
            {
                float z = i * fDistance / (iPointNum - 1) - half;
                // A parabola, 0 at both ends and fHeight in the middle: with a distance of 32, z =
                // 8 gives three quarters of the height.
                return new Vector3(0, fHeight - fHeight / (half * half) * z * z, z);
            },
            AlignMode.LeftFirst or AlignMode.RightFirst => i =>
            {
                // The row is centred on the spawner, and the clamp keeps it straight before and
                // after the change: with a distance of 8, x is half a lane to one side up to z =
                // -4, 0 at z = 0 and half a lane to the other from z = 4.
                float z = step * i - LinearAlignLength / 2, x = SceneGen.LaneWidth * (Math.Clamp((z + half) / fDistance, 0, 1) - 0.5f);
                return new Vector3(alignMode == AlignMode.LeftFirst ? x : -x, 0, z);
            },
            AlignMode.Spiral => i =>
            {
                // Whole turns only: 50 coins make 2, 30 make 1, and 12 round to 0 and lie in a
                // straight line.
                float along = LinearAlignLength / iPointNum * i, turns = MathF.Round((float)iPointNum / AveragePointInOneSpiralCircle), around = 2 * MathF.PI * i * turns / iPointNum;
                return new Vector3(SpiralRadius * MathF.Cos(around), along * up + SpiralRadius * MathF.Sin(around), along * ahead);
            },
            _ => null,
        };
        // A mode outside the enum gives an empty list.
        return place is null ? [] : [.. Enumerable.Range(0, iPointNum).Select(i => spawnerPos + place(i))];
    }
}
