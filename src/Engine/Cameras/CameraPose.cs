namespace Engine;

/// <summary>Where a camera stands and how much it sees.</summary>
/// <param name="size">Half the height when it is orthographic, else the angle.</param>
readonly record struct CameraPose(Vector3 position, Rotation rotation, float size)
{
    public static CameraPose Of(Camera camera) => new(camera.transform.localPosition, camera.transform.localRotation, camera.orthographic ? camera.orthographicSize : camera.fieldOfView);

    public void Show(Camera camera)
    {
        camera.transform.localPosition = position;
        camera.transform.localRotation = rotation;
        if (camera.orthographic) camera.orthographicSize = size;
        else camera.fieldOfView = size;
    }

    public static CameraPose Between(CameraPose a, CameraPose b, float share) =>
        new(Vector3.Lerp(a.position, b.position, share), Rotation.Slerp(a.rotation, b.rotation, share), Maths.Lerp(a.size, b.size, share));
}
