/*
 * Ties the aiming arrow to the lessons: BeforeThrow moves their flags on and clears their marks,
 * and RectZ compares the aim with the lesson's arrow.
 */
namespace VuskShadowPuncture;

/// <summary>Throws that a lesson asked for go at full strength.</summary>
public partial class TouchRotateUI
{
    static GameManager lessons => GameManager.Instance;
    static GamePanel panel => (GamePanel)lessons.gamePanel;

    public override void StartThrowWeapon()
    {
        base.StartThrowWeapon();
        childRectTrans.gameObject.SetActive(true);
    }

    protected override void BeforeThrow()
    {
        // QZMove refuses further presses until the guide stops time or the weapon is handed back;
        // Watch starts the timer for that.
        if (lessons.levelNum == 1 && !lessons.QZOver)
        {
            lessons.QZMove = lessons.QZToWp = true;
            lessons.QZGuid = false;
            dis = maxDis;
            panel.Guide.Watch();
        }
        if (lessons.levelNum == 1 && lessons.QZAttack)
        {
            panel.Guide.Watch();
            lessons.QZAttack = false;
            // Time was stopped for the aim, and the weapon would not move until the level's own
            // pace is back.
            Clock.timeScale = lessons.timeSc;
            dis = maxDis;
        }
        // Unlike level 1, this keeps the strength as drawn.
        if (lessons.levelNum == 2 && lessons.QZLEVEL2 && !lessons.QZLEVEL2Over)
        {
            lessons.QZLEVEL2 = false;
            lessons.QZLEVEL2Over = true;
            Clock.timeScale = lessons.timeSc;
        }
        panel.HideMarks();
        panel.Guide.HideGuid();
    }

    public override void ShowGuide(Vector2 pos, Rectangle finger)
    {
        base.ShowGuide(pos, finger);
        panel.qzArrow.anchoredPosition = pos;
    }

    /// <summary>Whether it points where the lesson's arrow does.</summary>
    /// <param name="offect">Degrees. Kept: 359 and 1 are far apart.</param>
    public bool RectZ(float offect) => MathF.Abs(rectTransform.localEulerAngles.z - panel.qzArrow.localEulerAngles.z) <= offect;
}
