/*
 * Puts a drag on Find: while it moves, hidden arms that overlap Glass shrink, and on release those
 * arms are revealed and sent off by their MoveToTarget. An arm's maskInteraction is the record of
 * whether it is still hidden, so both handlers skip revealed ones. Once none is hidden, the level
 * is solved, and isCompleted stops later releases from solving it again.
 */
namespace vuskVuduzUzizo.Scripts.Level;

/// <summary>Things that only a magnifier shows. Those below it when it is let go come out.</summary>
public class SerachLevelBehavior0 : LevelBehavior
{
    const float SizeInGlass = 0.6f;

    public SpriteRenderer Find, Glass;

    /// <summary>The hidden things, each with a <see cref="MoveToTarget"/>.</summary>
    public List<SpriteRenderer> Arms;
    [NotStored] public bool isCompleted;

    public override void Awake()
    {
        var drag = Find.gameObject.AddComponent<DragBehavior>();
        drag.OnMouseDragCallBack = OnGlassDrag;
        drag.OnMouseUpCallBack = Jugde;
    }

    static bool IsHidden(SpriteRenderer arm) => arm.maskInteraction == MaskInteraction.Inside;

    bool IsInGlass(SpriteRenderer arm) => arm.bounds.Intersects(Glass.bounds);

    public void OnGlassDrag()
    {
        foreach (SpriteRenderer arm in Arms)
            if (IsHidden(arm)) arm.transform.localScale = Vector3.one * (IsInGlass(arm) ? SizeInGlass : 1);
    }

    public void Jugde()
    {
        if (isCompleted) return;
        foreach (SpriteRenderer arm in Arms)
        {
            if (!IsHidden(arm) || !IsInGlass(arm)) continue;
            var move = arm.GetComponent<MoveToTarget>();
            move.CallBack = () => arm.transform.localScale = Vector3.one;
            move.StartMove();
            // The search includes the arm's own renderer, so this also turns IsHidden false for
            // it.
            foreach (SpriteRenderer part in arm.GetComponentsInChildren<SpriteRenderer>()) part.maskInteraction = MaskInteraction.None;
            GameMgr.I.PlaySound(false, "Click", 0);
        }
        isCompleted = !Arms.Exists(IsHidden);
        if (isCompleted) Solve();
    }
}
