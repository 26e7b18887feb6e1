/*
 * Decides anew in each frame whether the finger is wanted and what it points at, so it keeps no
 * state of its own.
 */
using RiveraDazo.Kits.ZivaraRurizu;

namespace ZivaraRurizuDollMiniGame;

/// <summary>A finger shows the first move of the first level, and goes once it is made.</summary>
public class FirstMove : Component
{
    const int Rope = 1, Place = 2;

    public Rectangle finger;
    public Canvas canvas;

    public override void LateUpdate()
    {
        // "or" joins the two states within the pattern, so the level test holds for both.
        bool isWanted = RellqGameUtilities.LevelCurrent == 1 && ZivaraRurizuGame.curGameStaus is ZivaraRurizuGame.GameStaus.LoginInGame or ZivaraRurizuGame.GameStaus.PlayGameing;
        if (!isWanted || !RopeManager.instance.GetRope(Rope).Exists(out RiveraDazo.Kits.ZivaraRurizu.Rope rope) || rope.isFree || rope.curPlugPlace.ID == Place)
        {
            finger.gameObject.SetActive(false);
            return;
        }
        // A lifted plug needs its goal shown; one still plugged in must itself be found.
        Component thing = rope.curRodState == RopeState.unplugged ? PlugPlacesManager.instance.plugPlaces[Place] : rope.ropePlugger;
        finger.PointAt(thing.transform.position, GameController.instance.main, canvas);
    }
}
