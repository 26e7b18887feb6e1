namespace AttackHole;

/// <summary>Around the opening: lets go of what the hole is large enough for, so that it can fall.</summary>
public class GetDown : Component
{
    /// <summary>Only every so many physics steps a thing is looked at.</summary>
    public int checkCount = 2;

    /// <summary>Steps since each was looked at. Things have their own counts, or one that is too big would take the turns of a small one beside it.</summary>
    readonly Dictionary<Collider, int> currCheckCount = new();

    public override void Awake() => GameManager.Getinstance.getDown = this;

    public override void OnTriggerStay(Collider other)
    {
        int count = currCheckCount.GetValueOrDefault(other) + 1;
        currCheckCount[other] = count < checkCount ? count : 0;
        if (count >= checkCount && other.body != null && BOnTag(other.transform)) other.body.isKinematic = false;
    }

    /// <summary>Whether the hole is large enough for it. Bullets always fall.</summary>
    public bool BOnTag(Transform transform) =>
        WeaponKind.Of(transform.tag) is var kind and >= 0 && (kind == 0 || WeaponKind.All[kind].size <= GameManager.Getinstance.playerMove.fSizeLevel);
}
