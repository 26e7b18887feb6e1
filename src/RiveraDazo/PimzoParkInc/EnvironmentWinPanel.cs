/*
 * Shows the coins of a won level and fades in; its icon bounces on request, and the buttons, which
 * Show hides, stay away until ShowButtons is called.
 */
namespace PimzoParkInc;

/// <summary>How many coins the level brought.</summary>
public class EnvironmentWinPanel : Component
{
    const float FadeSeconds = 0.3f;

    public CanvasGroup group;
    public Label amount;
    public Transform icon;

    /// <summary>Lead on; a scene whose client does that leaves them out.</summary>
    public CanvasGroup buttons;

    public void Show(int coins)
    {
        gameObject.SetActive(true);
        amount.text = "+" + coins;
        if (buttons != null) buttons.gameObject.SetActive(false);
        group.TweenAlpha(1, FadeSeconds).From(0);
    }

    public void Hide() => gameObject.SetActive(false);

    public void BounceIcon()
    {
        // A bounce may still be running; it jumps to its end, so the next one does not start from
        // a half-grown icon.
        Tweens.Stop(icon, jumpToEnd: true);
        icon.PunchScale(Vector3.one * 0.25f, 0.15f);
    }

    public void ShowButtons()
    {
        if (buttons == null) return;
        buttons.gameObject.SetActive(true);
        buttons.TweenAlpha(1, FadeSeconds).From(0);
    }
}
