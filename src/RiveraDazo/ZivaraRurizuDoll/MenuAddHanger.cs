/*
 * Sets the game type from the chosen hanger before the hanger is added.
 */
namespace ZivaraRurizuDollMiniGame;

public class MenuAddHanger : RiveraDazo.Kits.ZivaraRurizu.MenuAddHanger
{
    protected override void Add(int ID, float height)
    {
        LevelsManager.SetType(ID);
        base.Add(ID, height);
    }
}
