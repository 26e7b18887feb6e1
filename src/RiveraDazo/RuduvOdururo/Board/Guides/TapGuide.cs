/*
 * Lifts a button onto the darkened mask until it is pressed. Subclasses give the event and the
 * finger's offset; Listen ties that event to ShowGuide, which starts ListenerTargetMove. The press
 * leads to Complete, and Disable returns the button to its parent. A lastTargetRoot that is not
 * null means that the button lies on the mask.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>Points at a button until it is pressed.</summary>
public abstract class TapGuide : BaseGuide
{
    public GameObject target, guideFinger;

    /// <summary>Where the target belongs.</summary>
    public Transform lastTargetRoot;
    /// <summary>
    /// Sibling index of the target before it was lifted, valid only while lastTargetRoot is set.
    /// </summary>
    int place;

    protected abstract EventKey trigger { get; }

    /// <summary>Of the finger, from the target's middle.</summary>
    protected abstract Vector2 finger { get; }

    protected void TakeMask()
    {
        GuideMaskDlg mask = GuideMaskDlg.instance;
        if (mask != null) (backGround, guideFinger) = (mask.guideMask, mask.guideFinger);
    }

    protected void Listen()
    {
        // Removed first, so that repeated calls leave a single registration.
        EventManager.Instance.DelEvent(trigger, ShowGuide);
        EventManager.Instance.AddEvent(trigger, ShowGuide);
    }

    public override void OnDisable()
    {
        EventManager.Instance.DelEvent(trigger, ShowGuide);
        // What still lies on the mask would be seen over the road.
        if (lastTargetRoot != null) Disable();
    }

    public override void ShowGuide()
    {
        if (lastTargetRoot == null) StartTask(ListenerTargetMove());
    }

    public IEnumerator ListenerTargetMove()
    {
        yield return null;
        if (IsDone(id)) yield break;
        yield return GuideMaskDlg.Darken(backGround);
        // Two runs can start before either has set lastTargetRoot. The later one stops here;
        // otherwise it would record the mask as the target's home.
        if (lastTargetRoot != null) yield break;
        lastTargetRoot = target.transform.parent;
        place = target.transform.siblingIndex;
        target.transform.SetParent(backGround.transform);
        GuideMaskDlg.Point(guideFinger, target, finger);
        target.GetComponent<Button>().onClick.AddListener(OnClickListener);
    }

    public override void OnClickListener() => Complete();

    public override void Disable()
    {
        GuideMaskDlg.Rest(guideFinger, backGround);
        if (lastTargetRoot != null)
        {
            target.transform.SetParent(lastTargetRoot);
            target.transform.siblingIndex = place;
            lastTargetRoot = null;
        }
        target.GetComponent<Button>().onClick.RemoveListener(OnClickListener);
        base.Disable();
    }
}
