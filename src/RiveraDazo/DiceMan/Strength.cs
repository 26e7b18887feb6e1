namespace DiceMan;

/// <summary>Rides along with the board and says how many push on each side; the stronger number is the larger one. It makes way for the player's die.</summary>
public class Strength : Component
{
    const float Large = 1.25f, Small = 0.8f;

    /// <summary>Metres to the middle for each metre towards the player, where the picture is narrower.</summary>
    const float Inwards = 0.17f;

    /// <summary>How near the die may be seen, as a share of the picture's width.</summary>
    const float Near = 0.14f;

    public Label own, rival;

    int shownOwn = -1, shownRival = -1;
    float start, side = 1;
    Vector3 place;
    Transform die;

    public override void Start()
    {
        (start, place) = (transform.position.z, transform.localPosition);
        die = FindObjects<Dice>().First(d => d.diceCamp == DiceCamp.Player).transform;
    }

    public override void Update()
    {
        // It would sink with the board, in front of everything.
        if (DiceManManager.Instance.diceManGameState != DiceManGameState.Playing) gameObject.SetActive(false);
        if (Vector2.Distance(Seen(die), Seen(transform)) < Near * Screen.width) side = -side;
        transform.localPosition = place with { x = side * (place.x + MathF.Max(0, start - transform.position.z) * Inwards) };
        Board board = Board.Instance;
        if ((board.ownForce, board.rivalForce) == (shownOwn, shownRival)) return;
        (shownOwn, shownRival) = (board.ownForce, board.rivalForce);
        Show(own, shownOwn, shownRival);
        Show(rival, shownRival, shownOwn);
    }

    static Vector2 Seen(Transform thing) => DiceManManager.Instance.DiceManGameCamera.WorldToScreenPoint(thing.position);

    static void Show(Label label, int force, int against)
    {
        label.text = force.ToString();
        label.transform.parent.localScale = Vector3.one * (force == against ? 1 : force > against ? Large : Small);
    }
}
