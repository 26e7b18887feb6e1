/*
 * Handles the stroke on a cover through pointer events: press and drag rub with ErasePoint, and
 * release either restores the cover through Init or swaps it for the second object.
 */
namespace CrazyEraser;

/// <summary>A cover that one stroke must rub away before the riddle itself shows.</summary>
public class FirstEraser : Rubbing
{
    public float drawOffset = 10;
    public GameObject second, background;
    Vector2 tempLastPoint;

    /// <summary>
    /// At rates of 0.5 and 0.8 a radius of 20 reaches only 10 pixels sideways, but still 20 up and
    /// down.
    /// </summary>
    protected override int across => (int)(MathF.Min(xrate, yrate) * brushRadius);

    public override void OnPointerDown(PointerEvent e)
    {
        if (isFinish) return;
        Log.Info(e.position);
        eraserImg.SetActive(true);
        tempLastPoint = e.position;
        ErasePoint(e.position);
    }

    public override void OnDrag(PointerEvent e)
    {
        if (isFinish || (e.position - tempLastPoint).sqrMagnitude < drawOffset * drawOffset) return;
        ErasePoint(e.position);
        tempLastPoint = e.position;
    }

    public override void OnPointerUp(PointerEvent e)
    {
        if (isFinish) return;
        // Before the check below, so the last point counts.
        ErasePoint(e.position);
        eraserImg.SetActive(false);
        if (tempPercent < finishPercent)
        {
            Init();
            return;
        }
        isFinish = true;
        eraseImage.enabled = false;
        gameObject.SetActive(false);
        second.SetActive(true);
        background.SetActive(false);
    }
}
