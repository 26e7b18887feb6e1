namespace RiveraDazo.DadUderu.UI;

/// <summary>Keeps the board's whole width in sight on a taller picture.</summary>
public class ZM_UIAspectRatio_Camera : Component
{
    public Camera cam;

    /// <summary>Half the height that is seen at 16:9, in metres.</summary>
    public float baseOrtho = 7;

    public override void LateUpdate()
    {
        baseOrtho = Math.Max(3, baseOrtho);
        if (cam == null || ScreenShape.tallness == 1) return;
        cam.orthographicSize = baseOrtho * Math.Max(1, ScreenShape.tallness);
    }
}
