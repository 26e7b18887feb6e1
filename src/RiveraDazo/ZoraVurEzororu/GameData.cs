namespace ZoraVurEzororu;

/// <summary>Kept: nothing reads or writes it.</summary>
[Serializable]
public class GameData
{
    public long gold, score;
}
