namespace RiveraDazo.DadUderu;

/// <summary>How a tile stood at some moment. The lists are the tile's own, not copies.</summary>
public struct ZM_CardStructureState
{
    public List<Vector3Int> parentsV3, childrenV3;
    public int priority;
    public bool isEnabled, isInSlot, isChain;
    public Vector3Int coord;
    public int eType;
}
