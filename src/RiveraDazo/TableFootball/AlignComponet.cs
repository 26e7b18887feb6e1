/*
 * Gives the object the camera's own viewing direction when enabled and in each frame; without a
 * camera its rotation stays as it is.
 */
namespace RiveraDazo.TableFootball;

/// <summary>Keeps an object turned towards the camera.</summary>
public class AlignComponet : Component
{
    public Camera GameCamera;

    public override void OnEnable() => Align();
    public override void Update() => Align();

    void Align()
    {
        if (GameCamera == null) return;
        Vector3 forward = GameCamera.transform.forward;
        // Near the vertical, up would run almost parallel to forward and leave the roll undefined.
        transform.rotation = Rotation.LookRotation(forward, MathF.Abs(forward.y) > 0.99f ? Vector3.right : Vector3.up);
    }
}
