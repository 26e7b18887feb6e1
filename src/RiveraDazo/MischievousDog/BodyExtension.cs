namespace MischievousDog;

static class BodyExtension
{
    /// <summary>It stands where it is, whatever touches it.</summary>
    public static void Halt(this Body2D body)
    {
        body.velocity = Vector2.zero;
        body.kind = BodyKind.Kinematic;
        body.freeze = Freeze.RotationZ;
    }
}
