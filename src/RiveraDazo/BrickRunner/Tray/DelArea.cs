/*
 * Runs the look of the recycling bin: while enabled it listens for the drag events that DragOnPic
 * triggers, and turns bright and large or pale and small.
 */
namespace BrickRunnerEnter;

/// <summary>Takes boards that nobody needs. It wakes while one is dragged.</summary>
public class DelArea : Component
{
    const float Turning = 0.3f;

    public Animator delArea;
    public Vector3 shownScale = Vector3.one, idleScale = new(0.8f, 0.8f, 0.8f);

    public override void OnEnable()
    {
        EventManager.instance.AddEvent(EventKey.EventShowDel, new EventManager.CallBack(ShowDel));
        EventManager.instance.AddEvent(EventKey.EventHideDel, new EventManager.CallBack(HideDel));
        HideDel();
    }

    public override void OnDisable()
    {
        // At shutdown the manager may be gone first, and then there is nothing to leave.
        if (EventManager.instance == null) return;
        // Delegates over the same object and method are equal, so new ones can match those added
        // in OnEnable.
        EventManager.instance.DelEvent(EventKey.EventShowDel, new EventManager.CallBack(ShowDel));
        EventManager.instance.DelEvent(EventKey.EventHideDel, new EventManager.CallBack(HideDel));
    }

    public void ShowDel() => Turn(1, shownScale, "DelArea");
    public void HideDel() => Turn(0.7f, idleScale, "DelAreaIlde");

    void Turn(float opacity, Vector3 scale, string motion)
    {
        GetComponent<Image>().TweenColor(new Color(1, 1, 1, opacity), Turning);
        transform.TweenScale(scale, Turning);
        delArea.Play(motion, 0, 0);
    }
}
