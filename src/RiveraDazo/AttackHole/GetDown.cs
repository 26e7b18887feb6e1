namespace AttackHole;

/// <summary>Around the opening: lets go of what the hole is large enough for, so that it can fall.</summary>
public class GetDown : Component
{
    /// <summary>Only every so many physics steps a thing is looked at.</summary>
    public int checkCount = 2;

    /// <summary>Shown while something is too large.</summary>
    public List<GameObject> warnings = new();

    /// <summary>Steps since each was looked at. Things have their own counts, or one that is too big would take the turns of a small one beside it.</summary>
    readonly Dictionary<Collider, int> currCheckCount = new();

    /// <summary>What is too large, and how it stood before: it sways over the hole.</summary>
    readonly Dictionary<Collider, Rotation> stuck = new();

    /// <summary>Degrees to a side, and how quickly.</summary>
    const float Sway = 7, SwaySpeed = 22;

    public override void Awake() => GameManager.Getinstance.getDown = this;

    public override void OnTriggerStay(Collider other)
    {
        int count = currCheckCount.GetValueOrDefault(other) + 1;
        currCheckCount[other] = count < checkCount ? count : 0;
        if (count < checkCount || other.body == null) return;
        if (BOnTag(other.transform))
        {
            stuck.Remove(other);
            other.body.isKinematic = false;
        }
        else stuck.TryAdd(other, other.transform.localRotation);
    }

    public override void OnTriggerExit(Collider other)
    {
        if (stuck.Remove(other, out Rotation stood)) other.transform.localRotation = stood;
    }

    public override void Update()
    {
        foreach (GameObject warning in warnings) warning.SetActive(stuck.Count > 0);
        foreach ((Collider thing, Rotation stood) in stuck) thing.transform.localRotation = Rotation.Euler(0, 0, Sway * MathF.Sin(Clock.time * SwaySpeed)) * stood;
    }

    /// <summary>Whether the hole is large enough for it. Bullets always fall.</summary>
    public bool BOnTag(Transform transform) =>
        WeaponKind.Of(transform.tag) is var kind and >= 0 && (kind == 0 || WeaponKind.All[kind].size <= GameManager.Getinstance.playerMove.fSizeLevel);
}
