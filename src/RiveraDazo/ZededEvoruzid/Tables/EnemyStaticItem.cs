namespace ZizedOzoziru.QoppGame;

[Serializable]
public class EnemyStaticItem : StaticItem
{
    public string name = "", desc = "";
    public int hp;
    public int moveType;

    /// <summary>What it does, as a file below "config/battle/ai".</summary>
    public string moveAi = "";

    public int isbroken, alpha;
    public string icon = "";

    /// <summary>A template below "assetbundle", without its ending.</summary>
    public string model = "";

    public int addExp, addCoin;

    /// <summary>1: the level is not won while it stands.</summary>
    public int isTarget;

    /// <summary>In ten-thousandths.</summary>
    public int showScale;
}
