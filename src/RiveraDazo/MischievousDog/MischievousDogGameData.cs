namespace MischievousDog;

/// <summary>What the game could keep of a player. Nothing fills it.</summary>
[Serializable]
public class MischievousDogGameData
{
    public int gold, score;
}
