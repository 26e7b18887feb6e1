/*
 * Supplies ThrowBtn with the grenade's cost, marker and template, and charges the fuel bar for
 * each throw.
 */
namespace vuskPimzoDTZEnter;

public class GrenadeBtn : ThrowBtn<Grenade>
{
    public GameObject grenadeLocator;
    public Grenade grenade;

    protected override int cost => fuel.grenadeCost;
    protected override GameObject marker => grenadeLocator;
    protected override Grenade weapon => grenade;
    protected override void Use() => fuel.UseGrenade();
}
