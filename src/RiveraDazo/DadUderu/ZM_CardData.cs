namespace RiveraDazo.DadUderu;

/// <summary>What a level says of a tile. Layers count upward along y.</summary>
[Serializable]
public struct ZM_CardData
{
    public Vector3Int coord;

    /// <summary>Which of the level's pictures it has.</summary>
    public int eType;
}
