namespace DedoDaDazu;

/// <summary>Lets a camera see more on screens that are longer than the design, so that its width stays in sight.</summary>
public class CameraUnit : Component
{
    const float Width = 750, Height = 1334;

    public override void Start()
    {
        float factor = Factor(Screen.width, Screen.height);
        var camera = GetComponent<Camera>();
        if (camera.orthographic) camera.orthographicSize *= factor;
        else camera.fieldOfView *= factor;
    }

    public static float Factor(float width, float height) => height / width > Height / Width ? MathF.Round(Width / width * height) / Height : 1;
}
