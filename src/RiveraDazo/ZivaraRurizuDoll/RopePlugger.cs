namespace ZivaraRurizuDollMiniGame;

public class RopePlugger : RiveraDazo.Kits.ZivaraRurizu.RopePlugger
{
    /// <summary>Keeps the plug at the rope's end once that is loose.</summary>
    public RopeRider ropeAttach;
    public GameObject meshPlugger;
    public Body rigidbody;

    public void isFree()
    {
        if (LevelsManager.gameType != GameType.Doll) return;
        ropeAttach.enabled = true;
        rigidbody.isKinematic = true;
    }
}
