using RiveraDazo.Kits.Vorrik.MonoFunc;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>How a fish is built at one stage.</summary>
[Serializable]
public struct sFishLevel
{
    public int id;
    public GameObject goLeve;

    /// <summary>Its bite, and the wider room in which it opens its mouth.</summary>
    public VorqFunc_OnTriggerEnter2D eatTrigger2D, preEatTrigger2D;
}
