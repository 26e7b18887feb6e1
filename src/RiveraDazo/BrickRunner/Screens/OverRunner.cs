namespace BrickRunnerEnter;

/// <summary>On a part of the screen that goes with the runner's head.</summary>
public class OverRunner : Component
{
    /// <summary>Of the canvas.</summary>
    public const float Width = 720;

    /// <summary>From pixels to the canvas, whose lower edge has its origin in the middle.</summary>
    public static Vector2 OnCanvas(Vector2 place) => place * (Width / Screen.width) - new Vector2(Width / 2, 0);

    public override void OnEnable() => LateUpdate();

    public override void LateUpdate()
    {
        PlayerControl he = PlayerControl.instance;
        ((Rectangle)transform).anchoredPosition = OnCanvas(he.mCamera.WorldToScreenPoint(he.dimianOnAvator.position + new Vector3(0, 1.6f, 0)));
    }
}
