namespace RiveraDazo.ZadeDud;

/// <summary>Fills the picture, however near the camera is.</summary>
public class Backdrop : Component
{
    /// <summary>Half the height for which it was made.</summary>
    public float size = 7.2f;

    public override void Update() => transform.localScale = Vector3.one * (Managers.cameras.mainCam.orthographicSize / size);
}
