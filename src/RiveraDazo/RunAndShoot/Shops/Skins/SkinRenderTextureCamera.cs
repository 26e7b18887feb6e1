namespace RunAndShootEnter;

/// <summary>Films the models of a list and follows its scrolling.</summary>
public class SkinRenderTextureCamera : Component
{
    public Camera camera;
    public ScrollView scrollRect;

    /// <summary>So far down the list's end lies.</summary>
    public float CAMERA_MAX_OFF = 3;

    public override void Start() => scrollRect.onValueChanged.AddListener(at => camera.transform.localPosition = new Vector3(0, (at.y - 1) * CAMERA_MAX_OFF, transform.localPosition.z));
}
