namespace RiveraDazo.Kits.Pursuit;

/// <summary>What the client may keep for the games; they do not fill it.</summary>
[Serializable]
public class GameDataDemo
{
    public long gold, score;
}
