/*
 * Holds the dark sheet and the fingers that guides share through instance, with the helpers that
 * move them. Darken fades the sheet in, Point hangs a finger on its target, and Rest takes it
 * back.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>Darkens the screen but for what a guide points at.</summary>
public class GuideMaskDlg : BaseDlg
{
    public static GuideMaskDlg instance;

    /// <summary>The dark sheet; a finger that draws; one that taps.</summary>
    public GameObject guideMask, guideMoveFinger, guideFinger;

    public override void Awake() => instance = this;

    internal static IEnumerator Darken(GameObject sheet)
    {
        sheet.SetActive(true);
        var image = sheet.GetComponent<Image>();
        image.color = Color.clear;
        image.TweenColor(new Color(0, 0, 0, 0.66f), 0.5f);
        // Lasts as long as the fade, so whoever waits for Darken goes on when the sheet is fully
        // dark.
        yield return Wait.Seconds(0.5f);
    }

    internal static void Point(GameObject finger, GameObject target, Vector2 at)
    {
        finger.transform.SetParent(target.transform, false);
        finger.SetActive(true);
        ((Rectangle)finger.transform).anchoredPosition = at;
    }

    internal static void Rest(GameObject finger, GameObject sheet)
    {
        finger.SetActive(false);
        // Otherwise the finger would remain a child of the target and share its fate.
        finger.transform.SetParent(sheet.transform, false);
    }
}
