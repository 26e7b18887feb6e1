namespace KnifeKing;

/// <summary>A pile: when one of its things is cut, the others fall.</summary>
public class SetPhysical : Component
{
    public bool flag = true;

    public void OpenPhysical(Transform cut)
    {
        if (flag) KnifeKingLevelEnter.Ins.DelayFunction(0.2f, () => LetFall(cut));
    }

    void LetFall(Transform cut)
    {
        // The level may have left the pile behind meanwhile.
        if (this == null) return;
        foreach (Transform child in transform)
        {
            if (child == cut || !child.TryGetComponent(out Body body) || !child.TryGetComponent(out Collider shape)) continue;
            body.isKinematic = shape.isTrigger = false;
        }
    }
}
