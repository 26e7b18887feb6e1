namespace WanMeiSheJi;

/// <summary>A row of the level table.</summary>
/// <param name="levelID">From 1.</param>
/// <param name="AttackNum">Arrows that the player has.</param>
/// <param name="rspeed">How far archers turn for each degree of the player's; he himself has the number 0 and always turns by 1.</param>
/// <param name="angles">Where each archer looks at first, in degrees, by his number.</param>
public class Levels(int levelID, int AttackNum, float rspeed, params float[] angles)
{
    public int levelID = levelID, AttackNum = AttackNum;
    public List<float> dingjiaodu = [.. angles];

    /// <summary>The name is fixed: "rotate speed".</summary>
    public float rtatespeed = rspeed;
}
