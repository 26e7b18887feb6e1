/// <summary>What is needed of the camera to give things on the map a fixed size and place on the screen.</summary>
readonly struct HudView(Camera camera, float hudHeight, float canvasHeight)
{
    public readonly Vector3 position = camera.transform.position, up = camera.transform.up;
    public readonly Rotation rotation = camera.transform.rotation;
    readonly float halfTanFov = MathF.Tan(camera.fieldOfView * 0.5f * Maths.ToRadians), aspect = camera.aspect;
    readonly Vector2 pixelSize = new(1f / Math.Max(camera.pixelWidth, 1), 1f / Math.Max(camera.pixelHeight, 1));

    /// <summary>How high the view is where this point lies.</summary>
    public float HeightAt(Vector3 point) => 2 * Vector3.Distance(position, point) * halfTanFov;

    /// <summary>Pixels of the screen as metres.</summary>
    public Vector2 Metres(Vector2 pixels, float height) => new(pixels.x * pixelSize.x * height * aspect, pixels.y * height * pixelSize.y);

    public float Scale(float height, bool onCanvas) => height / (onCanvas ? canvasHeight : hudHeight);

    /// <summary>Whether the camera stands elsewhere or looks elsewhere since it was last asked; remembers where it is now.</summary>
    public bool HasMoved(ref Vector3 lastPosition, ref Rotation lastRotation)
    {
        bool moved = (position - lastPosition).sqrMagnitude > 0 || Math.Abs(Rotation.Dot(rotation, lastRotation)) < 1;
        (lastPosition, lastRotation) = (position, rotation);
        return moved;
    }
}
