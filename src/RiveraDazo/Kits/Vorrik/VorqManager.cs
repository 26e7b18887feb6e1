namespace RiveraDazo.Kits.Vorrik;

/// <summary>What all managers of a copy have in common, so that they can be found together.</summary>
public abstract class VorqManager<C> : VorqMono<C>, IVorqSingleton where C : ICopy
{
    public virtual bool needAysncInit => false;
}
