namespace ZAZIzeves.Scripts.Boosts;

[Serializable]
public class BoostParameters
{
    public string name = "";
    public BoostType boostType;

    /// <summary>Coins for so many.</summary>
    public int cost = 10, purchasingAmount = 10;

    /// <summary>How many one has at first.</summary>
    public int startCount = 3;

    /// <summary>How many bonuses one boost puts on the board.</summary>
    public int countItems = 3;
    public int openLevel = 1;
    public string description = "";
}
