namespace RiveraDazo.LasterOverload;

/// <summary>Stays as it is in the world while its parent turns.</summary>
public class FocusTransform : Component
{
    public bool FocusRotation = true, FocusPosition = true;
    Rotation rotation;
    Vector3 position;

    public override void OnEnable() => (rotation, position) = (transform.rotation, transform.position);

    public override void LateUpdate()
    {
        if (FocusRotation) transform.rotation = rotation;
        if (FocusPosition) transform.position = position;
    }
}
