namespace ZoraVurEzororu;

/// <summary>Keeps the width of the field in sight on screens of every shape.</summary>
public class CameraUnit : Component
{
    const float Width = 750, Height = 1334;

    public override void Start()
    {
        float factor = MathF.Round(Width / Screen.width * Screen.height) / Height;
        var camera = GetComponent<Camera>();
        if (camera.orthographic) camera.orthographicSize *= factor;
        else camera.fieldOfView *= factor;
    }
}
