/*
 * Fades its image to 0.9 when enabled and back to 0 when a popup hides.
 */
namespace ZAZIzeves.Scripts.Popups;

/// <summary>A darkness of its own, until any popup hides.</summary>
public class FadeAnim : Component
{
    public Image fader;

    public override void Awake() => fader = GetComponent<Image>();

    public override void OnEnable()
    {
        Popup.OnHidePopup += FadeOut;
        FadeIn();
    }

    /// <summary>
    /// The event is static and would go on calling this object if it stayed subscribed.
    /// </summary>
    public override void OnDisable() => Popup.OnHidePopup -= FadeOut;

    public void FadeIn() => fader.TweenAlpha(0.9f, 1);
    void FadeOut(string popupName) => fader.TweenAlpha(0, 1);
}
