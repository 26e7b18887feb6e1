/*
 * Gives the rows of "weapon.json" by their id, through I.
 */
namespace ZizedOzoziru.QoppGame;

public class WeaponStatic : StaticTable<WeaponStatic, WeaponStaticItem>
{
    protected override string fileName => "weapon";
}
