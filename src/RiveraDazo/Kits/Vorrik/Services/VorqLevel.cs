namespace RiveraDazo.Kits.Vorrik;

/// <summary>The base of a game's levels.</summary>
public abstract class VorqLevel<C> : VorqMono<C> where C : ICopy
{
    public string levelPrefix = "";
    public int levelIndex;
}
