/// <summary>
/// Drops a vector's height, keeping x and z as ground coordinates.
/// </summary>
public static class Vector3Extension
{
    public static Vector3 GetVectorXZ(this Vector3 self) => new(self.x, 0, self.z);
    public static Vector2 GetVector2(this Vector3 self) => new(self.x, self.z);
}
