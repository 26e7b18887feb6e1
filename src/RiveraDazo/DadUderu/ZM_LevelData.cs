namespace RiveraDazo.DadUderu;

/// <summary>A level as scripts get it.</summary>
public struct ZM_LevelData
{
    public const int Kinds = 12;

    /// <summary>The names of the pictures; a tile's <see cref="ZM_CardData.eType"/> counts in here.</summary>
    public string[] eCardSpriteTypeArr;

    /// <summary>The pictures are dealt anew at the start.</summary>
    public bool isRndAllWhenLevelBegin;
    public bool hasLevel2;
    public string bgName;

    /// <summary>By layer, then x, then z.</summary>
    public List<ZM_CardData> cardDataList;

    public static ZM_LevelData CreateInstance() => new()
    {
        eCardSpriteTypeArr = [.. Enumerable.Repeat(ZM_ECardSpriteType.list[0], Kinds)],
        isRndAllWhenLevelBegin = true,
        hasLevel2 = true,
        bgName = "YellowFLower",
    };
}
