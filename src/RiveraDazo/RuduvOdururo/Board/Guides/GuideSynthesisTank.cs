/*
 * Runs the lesson on merging two guns. The lesson's event is listened for while the component is
 * enabled; ShowGuide then starts ListenerTargetMove, which darkens the mask and lifts both places
 * onto it. Update ends the lesson through Complete, and Disable puts the places back.
 * lastTargetRoot is set only while they lie on the mask.
 */
using System.Collections;

namespace RuduvOdururoEnter;

/// <summary>Second: draw one gun onto the other. It is done with the first better gun.</summary>
public class GuideSynthesisTank : BaseGuide
{
    static readonly Vector2 finger = new(-140, -50);

    /// <summary>Two places of the board, the second and third below their parent.</summary>
    public GameObject target, target2;
    public GameObject guideMoveFinger;
    public Transform lastTargetRoot;

    /// <summary>It has not ended by itself yet.</summary>
    public bool isEnd = true;

    public override void OnEnable()
    {
        GuideMaskDlg mask = GuideMaskDlg.instance;
        if (mask != null) (backGround, guideMoveFinger) = (mask.guideMask, mask.guideMoveFinger);
        EventManager.Instance.AddEvent<object>(EventKey.GuideSynthesisTank, OnTriggerGuide);
    }

    public override void OnDisable()
    {
        EventManager.Instance.DelEvent<object>(EventKey.GuideSynthesisTank, OnTriggerGuide);
        if (lastTargetRoot != null) Disable();
    }

    public override void ShowGuide() => StartTask(ListenerTargetMove());

    public IEnumerator ListenerTargetMove()
    {
        yield return null;
        yield return GuideMaskDlg.Darken(backGround);
        // Read before the moves, since afterwards the parent is the mask.
        lastTargetRoot = target.transform.parent;
        target.transform.SetParent(backGround.transform);
        target2.transform.SetParent(backGround.transform);
        GuideMaskDlg.Point(guideMoveFinger, target2, finger);
    }

    public override void Update()
    {
        // A highest level above 1 shows that a merge has happened, so no press is needed here.
        if (AppData.Instance.curMaxTankLevel <= 1 || !isEnd || IsDone(GuideId.SynthesisTank)) return;
        OnClickListener();
        isEnd = false;
    }

    public override void OnClickListener() => Complete();

    public override void Disable()
    {
        GuideMaskDlg.Rest(guideMoveFinger, backGround);
        if (lastTargetRoot != null)
        {
            // The lower index goes first: with [a, d] left below the parent, target makes [a,
            // target, d] and target2 then [a, target, target2, d].
            foreach ((GameObject place, int index) in new[] { (target, 1), (target2, 2) })
            {
                place.transform.SetParent(lastTargetRoot);
                place.transform.siblingIndex = index;
            }
            lastTargetRoot = null;
        }
        base.Disable();
    }
}
