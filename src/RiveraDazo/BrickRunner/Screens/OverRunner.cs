namespace BrickRunnerEnter;

/// <summary>On a part of the screen that goes with the runner's head.</summary>
public class OverRunner : Component
{
    /// <summary>Of the canvas.</summary>
    const float Width = 720;

    public override void OnEnable() => LateUpdate();

    public override void LateUpdate()
    {
        PlayerControl he = PlayerControl.instance;
        Vector2 place = he.mCamera.WorldToScreenPoint(he.dimianOnAvator.position + new Vector3(0, 1.6f, 0));
        ((Rectangle)transform).anchoredPosition = place * (Width / Screen.width) - new Vector2(Width / 2, 0);
    }
}
