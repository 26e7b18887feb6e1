namespace RirizidOriduv;

/// <summary>Lies in the picture's plane, so that it is level wherever it is seen.</summary>
public class FlatToCamera : Component
{
    public override void LateUpdate() { if (Camera.main.Exists(out Camera camera)) transform.rotation = camera.transform.rotation; }
}
