namespace RiveraDazo.UlvikVadoDira;

/// <summary>Which template a level number plays.</summary>
public struct PolyLevelConfig
{
    public int trueLevelIndex;
}
