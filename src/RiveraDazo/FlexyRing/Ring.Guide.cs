/*
 * Copies finger objects from the templates in RingBehaviourLogic and moves them over pins and
 * stuck ends. The tapping finger is shared by the rings through clickFingerClone, while a stuck
 * end keeps its own in its DragBox. Showing the first starts a repeated call that swaps its
 * pictures, and hiding it cancels that call.
 */
namespace FlexyRing;

/// <summary>Fingers that show what to do: they tap a pin in level 1, and pull stuck ends back in the first levels.</summary>
public partial class Ring
{
    /// <summary>
    /// Both are inclusive: level 8 still shows the pulling finger, level 9 does not.
    /// </summary>
    const int LastTapLevel = 1, LastDragLevel = 8;

    /// <summary>Which of the tapping finger's two pictures comes next.</summary>
    public bool isChange;

    public void ClickGuideAnimationShow(Vector3 clickPos)
    {
        const float High = 0.3f, Every = 0.5f;
        RingBehaviourLogic rings = RingBehaviourLogic.Instance;
        if (rings.GetLevelNum() > LastTapLevel) return;
        // ClickFinger becomes the copy too, so later calls, also from other rings, only move it.
        if (rings.clickFingerClone == null) rings.ClickFinger = rings.clickFingerClone = Copy(rings.ClickFinger, rings.transform.parent);
        rings.ClickFinger.SetActive(true);
        // Only x and z follow the pin: one at (1, 0.1, 2) puts the finger at (1, 0.3, 2).
        rings.ClickFinger.transform.position = new Vector3(clickPos.x, High, clickPos.z);
        if (!HasCall(nameof(ClickFingerUpdate))) CallLater(nameof(ClickFingerUpdate), 0, Every);
    }

    public void ClickFingerUpdate()
    {
        if (RingBehaviourLogic.IsNull || RingBehaviourLogic.Instance.clickFingerClone == null) return;
        Transform finger = RingBehaviourLogic.Instance.clickFingerClone.transform;
        finger.GetChild(0).gameObject.SetActive(!isChange);
        finger.GetChild(1).gameObject.SetActive(isChange);
        isChange = !isChange;
    }

    public void ClickGuideAnimationHide()
    {
        // OnDestroy comes here too, when the manager may already be gone.
        if (RingBehaviourLogic.IsNull || RingBehaviourLogic.Instance.GetLevelNum() > LastTapLevel) return;
        CancelCalls();
        if (RingBehaviourLogic.Instance.clickFingerClone != null) RingBehaviourLogic.Instance.clickFingerClone.SetActive(false);
    }

    public override void OnDestroy() => ClickGuideAnimationHide();

    public void DragGuideAnimationShow(bool isHead, Transform firstPos, Transform endPos)
    {
        const float Higher = 0.2f;
        RingBehaviourLogic rings = RingBehaviourLogic.Instance;
        if (rings.GetLevelNum() > LastDragLevel) return;
        // The DragBox has room for one finger: without this, the former would loop on with nothing
        // left to stop it.
        GuideAnimationHide(isHead);
        GameObject finger = Box(Side(isHead)).GetComponent<DragBox>().dragFinger = Copy(rings.dragFinger, rings.transform.parent);
        finger.transform.position = firstPos.position;
        finger.transform.TweenPosition(new Vector3(endPos.position.x, firstPos.position.y + Higher, endPos.position.z), 1).Loop(-1);
    }

    public void GuideAnimationHide(bool isHead)
    {
        GameObject finger = Box(Side(isHead)).GetComponent<DragBox>().dragFinger;
        if (finger == null) return;
        // The tween loops without end, so it is stopped before its target is destroyed.
        Tweens.Stop(finger.transform, jumpToEnd: true);
        Destroy(finger);
    }
}
