namespace DrawPunchEnter;

/// <summary>
/// Looks at the drawing plane as the game's camera looks at the floor of the ring. So a stroke has on the floor the way and the
/// length that it has in the picture, and its ink stays where it was drawn.
/// </summary>
public class FloorView : Component
{
    Camera own;

    public override void Awake() => own = GetComponent<Camera>();

    /// <summary>The place in the ring that a point of the drawing plane stands for.</summary>
    public Vector3 ToRing(Vector3 point) => transform.parent.InverseTransformPoint(point);

    public override void LateUpdate()
    {
        Camera eye = CameraMgr.Instance.camera;
        if (eye == null) return;
        (transform.localPosition, transform.localRotation, own.fieldOfView) = (eye.transform.position, eye.transform.rotation, eye.fieldOfView);
    }
}
