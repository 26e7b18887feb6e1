namespace DiceMan;

/// <summary>Rides along with the board and says how many push on each side; the stronger number is the larger one.</summary>
public class Strength : Component
{
    const float Large = 1.25f, Small = 0.8f;

    /// <summary>Metres to the middle for each metre towards the player, where the picture is narrower.</summary>
    const float Inwards = 0.17f;

    public Label own, rival;

    int shownOwn = -1, shownRival = -1;
    float start;
    Vector3 place;

    public override void Start() => (start, place) = (transform.position.z, transform.localPosition);

    public override void Update()
    {
        // It would sink with the board, in front of everything.
        if (DiceManManager.Instance.diceManGameState != DiceManGameState.Playing) gameObject.SetActive(false);
        transform.localPosition = place + Vector3.right * (MathF.Max(0, start - transform.position.z) * Inwards);
        Board board = Board.Instance;
        if ((board.ownForce, board.rivalForce) == (shownOwn, shownRival)) return;
        (shownOwn, shownRival) = (board.ownForce, board.rivalForce);
        Show(own, shownOwn, shownRival);
        Show(rival, shownRival, shownOwn);
    }

    static void Show(Label label, int force, int against)
    {
        label.text = force.ToString();
        label.transform.parent.localScale = Vector3.one * (force == against ? 1 : force > against ? Large : Small);
    }
}
