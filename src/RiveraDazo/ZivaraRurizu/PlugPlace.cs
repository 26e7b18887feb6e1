/*
 * In level 1, each place that is set up makes its parent PlaceParent search the places again.
 */
namespace ZivaraRurizuMiniGame;

public class PlugPlace : RiveraDazo.Kits.ZivaraRurizu.PlugPlace
{
    public override void Init(int ID, int colorID)
    {
        base.Init(ID, colorID);
        if (((LevelsManager)LevelsManager.instance).levelId == 1) transform.parent.GetComponent<PlaceParent>().Init();
    }
}
