namespace RiveraDazo.Kits;

/// <summary>What many games could keep of a player. None fills it.</summary>
[Serializable]
public class GoldAndScore
{
    public long gold, score;
}
