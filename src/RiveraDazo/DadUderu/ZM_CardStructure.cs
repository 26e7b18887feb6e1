namespace RiveraDazo.DadUderu;

/// <summary>A tile among the others: what lies on it, and what it lies on.</summary>
public class ZM_CardStructure
{
    /// <summary>The places of the tiles right below.</summary>
    public List<Vector3Int> childrenV3 = new();
    public Vector3Int coord;
    public int eType;

    /// <summary>One of a column that stands alone.</summary>
    public bool isChain;

    /// <summary>On the board. Once taken it is in the bar, and after that nowhere.</summary>
    public bool isEnabled = true;
    public bool isInSlot;
    public ZM_CardStrucureMap map;
    public ZM_CardMono mono;

    /// <summary>The places of the tiles right above, which cover it.</summary>
    public List<Vector3Int> parentsV3 = new();

    /// <summary>The lower, the sooner it should be taken.</summary>
    public int priority = -999;

    public List<ZM_CardStructure> parents => parentsV3.ConvertAll(At);
    public List<ZM_CardStructure> children => childrenV3.ConvertAll(At);
    public ZM_CardStructure ChainParent => parentsV3.Count > 0 ? At(parentsV3[0]) : null;
    public ZM_CardStructure ChainChild => childrenV3.Count > 0 ? At(childrenV3[0]) : null;

    /// <summary>How high it lies: 0 on the ground.</summary>
    public int layer => childrenV3.Count == 0 ? 0 : 1 + children.Max(child => child.layer);

    public bool isCovered
    {
        get
        {
            foreach (Vector3Int place in parentsV3)
                if (At(place).isEnabled) return true;
            return false;
        }
    }

    public bool isShow => isEnabled || isInSlot;

    /// <summary>How many tiles keep it from being taken. One that does so on several ways counts once for each.</summary>
    public int restUnlockCount => new CoverCounts().Rest(this);

    /// <summary>How many of those, one above the other, have its own picture.</summary>
    public int sameTypeAncestorsCount => new CoverCounts().Same(this);

    ZM_CardStructure At(Vector3Int place) => map.cardDict[place];

    public ZM_CardStructureState ToState() => new()
    {
        parentsV3 = parentsV3, childrenV3 = childrenV3, priority = priority, isEnabled = isEnabled, isInSlot = isInSlot, isChain = isChain, coord = coord, eType = eType,
    };

    public void FromState(ZM_CardStructureState state) =>
        (parentsV3, childrenV3, priority, isEnabled, isInSlot, isChain, coord, eType) =
        (state.parentsV3, state.childrenV3, state.priority, state.isEnabled, state.isInSlot, state.isChain, state.coord, state.eType);

    /// <summary>Puts this tile on the other one.</summary>
    public void AddChildren(ZM_CardStructure other)
    {
        other.parentsV3.Add(coord);
        childrenV3.Add(other.coord);
    }
}
