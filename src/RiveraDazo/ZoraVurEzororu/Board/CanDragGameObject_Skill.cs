/*
 * Lets a skill card be dragged, or used by touching it twice quickly. DragManager calls StartDrag
 * and EndDrag.
 */
namespace ZoraVurEzororu;

public class CanDragGameObject_Skill : CanDragGameObject
{
    const float DoubleTap = 0.3f;

    [NotStored] public float lastDragTime = float.NegativeInfinity;
    [NotStored] public Action onStartDrag, onEndDrag;

    /// <summary>The second of two quick touches uses the card.</summary>
    public override void StartDrag()
    {
        if (Clock.time - lastDragTime <= DoubleTap && TryGetComponent(out SkillUI card))
        {
            // This comes before the card is destroyed: it puts time and buttons back and clears
            // currentDragTran, by which DragManager.StartDrag sees that nothing is dragged any
            // more.
            DragManager.Instance.EndDrag();
            card.UseSkill();
            Destroy(gameObject);
        }
        lastDragTime = Clock.time;
        SetOrder(Dragged);
        onStartDrag?.Invoke();
    }

    public override void EndDrag()
    {
        base.EndDrag();
        transform.PunchScale(Vector3.one * 0.2f, 0.2f);
        onEndDrag?.Invoke();
        // One touch alone does nothing else.
        if (currentInBoxArea.canDragGameObject == this) CardNote.Instance.Explain(GetComponent<SkillUI>());
    }

    public override bool IsShowTrashCan() => false;
    public override bool IsShowBlack() => false;
}
