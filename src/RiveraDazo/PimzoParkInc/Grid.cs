namespace PimzoParkInc;

/// <summary>Cells are a metre wide. Row 0 lies at the far side of the yard.</summary>
public static class Grid
{
    /// <summary>From the corner of its cell to the middle of a thing.</summary>
    public static Vector3 Offset(DuoInt size, int angle) => Rotation.Euler(0, angle, 0) * new Vector3(size.firstValue, 0, -size.secondValue) * 0.5f;

    public static Vector3 Place(DuoInt size, DuoInt cell, int angle, DuoInt level)
    {
        Vector3 offset = Offset(size, angle);
        // A turned thing hangs on another corner of its cell.
        (int x, int z) = ((angle % 360 + 360) % 360) switch { 90 => (1, 0), 180 => (1, -1), 270 => (0, -1), _ => (0, 0) };
        return new Vector3(offset.x + cell.firstValue + x, offset.y, offset.z + (level.secondValue - cell.secondValue) + z);
    }

    /// <summary>The whole cells nearest to a third of a cell behind a car that has hit something.</summary>
    public static Vector3 Snap(Vector3 position, Vector3 offset, Vector3 direction) => new(
        offset.x + MathF.Round(position.x - offset.x - direction.x / 3), offset.y,
        offset.z + MathF.Round(position.z - offset.z - direction.z / 3));

    /// <summary>Angles by which something leans away from a push, before they are scaled.</summary>
    public static Vector3 Lean(Vector3 direction, float yaw)
    {
        bool isAcross = Quarter(yaw) % 2 == 1;
        float xRotation = direction.z * (isAcross ? 1 : -1), zRotation = direction.x * (isAcross ? -1 : 1);
        return Rotation.Euler(0, yaw + 90, 0) * new Vector3(xRotation, 0, zRotation);
    }

    /// <summary>Quarter turns clockwise, 0 to 3.</summary>
    public static int Quarter(float yaw) => ((int)MathF.Round(yaw / 90) % 4 + 4) % 4;
}
