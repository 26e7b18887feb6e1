namespace DiceMan;

/// <summary>Rides along with the board and says how many push on each side; the stronger number is the larger one.</summary>
public class Strength : Component
{
    const float Large = 1.25f, Small = 0.8f;

    public Label own, rival;

    int shownOwn = -1, shownRival = -1;

    public override void Update()
    {
        Board board = Board.Instance;
        int ownForce = board.PlayerArearPushForce + board.AIArearPullForce, rivalForce = board.AIArearPushForce + board.PlayerArearPullForce;
        if ((ownForce, rivalForce) == (shownOwn, shownRival)) return;
        (shownOwn, shownRival) = (ownForce, rivalForce);
        Show(own, ownForce, rivalForce);
        Show(rival, rivalForce, ownForce);
    }

    static void Show(Label label, int force, int against)
    {
        label.text = force.ToString();
        label.transform.parent.localScale = Vector3.one * (force == against ? 1 : force > against ? Large : Small);
    }
}
