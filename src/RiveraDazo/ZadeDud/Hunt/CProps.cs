using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>Something that the player uses by touching it.</summary>
public class CProps : VorqMono
{
    public EPropsType propsType;

    public void Dead() => VorqGame.DestroyVorq(gameObject);
}
