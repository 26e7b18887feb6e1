/*
 * Scales the background evenly by the picture's tallness in LateUpdate, never below 1, and does
 * nothing without a camera or background.
 */
namespace RiveraDazo.DadUderu.UI;

/// <summary>Lets the background grow with a taller picture.</summary>
public class ZM_UIAspectRatio_Background : Component
{
    public Camera cam;
    public GameObject background;

    public override void LateUpdate()
    {
        if (cam == null || background == null || ScreenShape.tallness == 1) return;
        background.transform.localScale = Vector3.one * Math.Max(1, ScreenShape.tallness);
    }
}
