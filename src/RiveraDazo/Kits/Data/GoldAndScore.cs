namespace RiveraDazo.Kits;

/// <summary>What many games could keep of a player. None fills it, so they share one class in place of a record each.</summary>
[Serializable]
public class GoldAndScore
{
    public long gold, score;
}
