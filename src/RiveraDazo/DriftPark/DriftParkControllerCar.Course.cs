/*
 * Runs the aiming hints. StartCourse, the last step of Start, swings the hand in levels 1 and 2
 * and redraws the way as it moves; in level 5 it only pulses a text until HideCourse05. The first
 * touch in Prepare calls EndCourse, which restores the line's colours.
 */
namespace DriftPark;

/// <summary>The hints of the first levels: a hand that aims, with the way that follows it.</summary>
partial class DriftParkControllerCar
{
    const float HandUnits = 46, HandHeight = 323, PulseSeconds = 0.8f;

    static readonly Color courseWhite = new(253 / 255f, 253 / 255f, 253 / 255f, 0.5f);

    void StartCourse()
    {
        if (enter.isFifthLevel) Pulse(Course05TestTrans);
        if (!enter.isFirstLevel && !enter.isSecondLevel)
        {
            lineRenderer.enabled = false;
            return;
        }
        lineRenderer.enabled = true;
        lineRenderer.gradient = new Gradient(courseWhite, courseWhite);
        // Level 1 swings from -1 to 1 in one second, level 2 from -6 to 6 in two.
        float reach = enter.isFirstLevel ? 1 : 6, x = -reach;
        courseTween = Tweens.To(() => x, value =>
        {
            x = value;
            ((Rectangle)HandTrans).anchoredPosition = new Vector2(HandUnits * x, HandHeight);
            // Comes before CreateParabola, which compares endPos with lastPos to decide whether to
            // build a new way.
            endPos = HandTrans.position;
            CreateParabola(new Vector3(x, 0, 0));
        }, reach, enter.isFirstLevel ? 1 : 2).Ease(Ease.Linear).Loop(-1, backAndForth: true).TiedTo(gameObject);
        Pulse(CourseTestTrans);
    }

    void EndCourse()
    {
        courseTween?.Stop();
        courseTween = null;
        lineRenderer.gradient = LrGradient;
        Tweens.Stop(CourseTestTrans);
        // Prepare stores the touched point only after this, or it would be wiped.
        InitParamer();
    }

    /// <summary>The space that the hint of level 5 is about has its car.</summary>
    public void HideCourse05()
    {
        DriftParkUIManager.Ins.HideAllUI();
        Tweens.Stop(Course05TestTrans);
    }

    public static void Pulse(Transform text) => text.TweenScale(1, PulseSeconds).Loop(-1, backAndForth: true);
}
