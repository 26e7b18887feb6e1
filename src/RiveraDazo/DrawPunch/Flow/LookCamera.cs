namespace DrawPunchEnter;

/// <summary>Turned like the game's camera, as bars and signs are.</summary>
public class LookCamera : Component
{
    public override void Update()
    {
        Camera camera = CameraMgr.Instance.camera;
        if (camera != null && transform.rotation != camera.transform.rotation) transform.rotation = camera.transform.rotation;
    }
}
