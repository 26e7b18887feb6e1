namespace RiveraDazo.DadUderu;

/// <summary>A tile on the board. Its collider lies on layer 12, where nothing else does, and is less than half a metre high.</summary>
public class ZM_CardMono : Component
{
    const int TileLayers = 1 << 12;

    /// <summary>How far apart the rays to the tiles below begin, as a share of a place.</summary>
    const float Corner = 0.5f * 0.4f;

    public static int maxLayer = 15;

    /// <summary>That of the picture.</summary>
    public Collider colSprite;
    public ZM_CardData cardData;

    Collider _col;
    public Collider col => _col != null ? _col : _col = GetComponent<Collider>();

    /// <summary>What <see cref="RayCast"/> found last.</summary>
    public Collider colRaycast { get; private set; }

    /// <summary>What <see cref="RayCastAllReverse"/> found last.</summary>
    public Collider[] castCols { get; private set; }

    public Ray ray { get; private set; }

    /// <summary>Null until the map knows the tile.</summary>
    public ZM_CardStructure structure { get; set; }

    public Vector3Int coord { get => cardData.coord; set => cardData.coord = value; }
    public int eType { get => cardData.eType; set => cardData.eType = value; }

    public int priority => structure?.priority ?? 999;
    public int restUnlockCount => structure?.restUnlockCount ?? -1;
    public int sameTypeAncestorsCount => structure?.sameTypeAncestorsCount ?? -1;
    public bool isShow => structure is { isShow: true };
    public bool isEnabled => structure is { isEnabled: true };
    public bool isInSlot => structure is { isInSlot: true };
    public bool isChain => structure is { isChain: true };
    public int structLayer => structure?.layer ?? coord.y;

    /// <summary>Tiles of a column that stands alone are shown a little apart, so that one sees how many they are.</summary>
    public float structureModifier => isChain ? 0.1f : 0;

    public List<ZM_CardMono> parents => structure?.parents.ConvertAll(card => card.mono) ?? new();
    public List<ZM_CardMono> children => structure?.children.ConvertAll(card => card.mono) ?? new();

    static float farthest => maxLayer * ZM_Config.modifierY;

    public void SetInSlot() => (structure.isInSlot, structure.isEnabled) = (true, false);
    public void SetOutSlot() => (structure.isInSlot, structure.isEnabled) = (false, false);
    public void SetColliderActive(bool active) => col.enabled = active;

    /// <summary>The tile above this one, or null.</summary>
    public Collider RayCast()
    {
        Vector3 place = transform.position;
        ray = new Ray(place + Vector3.up * 0.5f, Vector3.up);
        Physics.Sweep(Probe.Sphere(place + Vector3.up * 0.25f, 0.1f), Vector3.up, out RayHit hit, farthest, TileLayers);
        return colRaycast = hit.collider;
    }

    /// <summary>The tiles right below, seen from four corners and from the middle.</summary>
    public Collider[] RayCastAllReverse()
    {
        Vector3 from = transform.position + Vector3.down * 0.25f;
        const float x = Corner * ZM_Config.modifierX, z = Corner * ZM_Config.modifierZ;
        Vector3[] offsets = [new(-x, 0, -z), new(-x, 0, z), new(x, 0, -z), new(x, 0, z), Vector3.zero];
        var found = new List<Collider>();
        foreach (Vector3 offset in offsets)
            if (Physics.Raycast(from + offset, Vector3.down, out RayHit hit, farthest, TileLayers) && !found.Contains(hit.collider)) found.Add(hit.collider);
        return castCols = [.. found];
    }

    /// <summary>What the last look down found.</summary>
    public Collider[] RayCastAllReverseDelay() => castCols;
}
