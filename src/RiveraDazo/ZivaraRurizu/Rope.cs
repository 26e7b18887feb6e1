using RiveraDazo.Kits.ZivaraRurizu;
using Board = RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuMiniGame;

public class Rope : Board.Rope
{
    public override void Init(int ID, ActorState actorState, int colorID, RopeLock ropeLock, int explosionCountdown, Board.PlugPlace plugPlace, float x, float y, float z)
    {
        base.Init(ID, actorState, colorID, ropeLock, explosionCountdown, plugPlace, x, y, z);
        Key.SetActive(opensOthers);
    }

    protected override void Lifted()
    {
        var levels = (LevelsManager)LevelsManager.instance;
        // Later it comes up again only where a finger has let go of it.
        if (levels.levelId == 1 && levels._placeParent.guid == 0) levels._placeParent.NextPos();
    }
}
