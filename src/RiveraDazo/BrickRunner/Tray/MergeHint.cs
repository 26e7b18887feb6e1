namespace BrickRunnerEnter;

/// <summary>On the hint's hand: drags a board onto its like.</summary>
public class MergeHint : HintedMove
{
    [NotStored] public Transform from, to;

    protected override void Show(float share)
    {
        if (from != null && to != null) transform.position = Vector3.Lerp(from.position, to.position, share);
    }
}
