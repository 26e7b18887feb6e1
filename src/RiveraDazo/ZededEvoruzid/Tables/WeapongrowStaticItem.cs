namespace ZizedOzoziru.QoppGame;

/// <summary>What a weapon can do at one of its levels.</summary>
[Serializable]
public class WeapongrowStaticItem : StaticItem
{
    /// <summary>The weapon.</summary>
    public int wid;
    public int level, type, price;

    /// <summary>In ten-thousandths. Only whole multiples count: below 10000 the knife does not move.</summary>
    public int speed;
    public int damage, combo;

    /// <summary>In ten-thousandths, and whole multiples as well.</summary>
    public int critical;
}
