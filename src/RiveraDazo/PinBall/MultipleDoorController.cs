/*
 * Draws random doors for a side until as many are shown as the level wants, and hides them again.
 * OnRandomDoor fills the side's dictionary, keyed by the door's child index, and returns what is
 * shown for Map to activate and grow. HideDoors empties that dictionary at once and shrinks the
 * doors; when the last one is gone it has Map draw a new set, unless the match has ended.
 */
namespace PinBall;

/// <summary>Draws which doors each side shows.</summary>
public class MultipleDoorController : Component
{
    const int Columns = 4, MostInColumn = 3, MostTries = 1000;
    const float HideTime = 0.25f;

    public Transform doors, aiDoors;
    readonly Dictionary<int, Transform> selfShowDoors = new(), aiShowDoors = new();
    MultipleDoor[] all;

    public override void Awake()
    {
        all = GetComponentsInChildren<MultipleDoor>(true);
        InitDoors(PlayerType.Real);
        InitDoors(PlayerType.Ai);
    }

    Transform Parent(PlayerType side) => side == PlayerType.Real ? doors : aiDoors;
    Dictionary<int, Transform> ShownOf(PlayerType side) => side == PlayerType.Real ? selfShowDoors : aiShowDoors;

    public void InitDoors(PlayerType side) { foreach (Transform door in Parent(side)) door.gameObject.SetActive(false); }

    public List<Transform> OnRandomDoor(PlayerType side)
    {
        LevelStaticItem level = GameManager.Instance.LevelStaticItem;
        int wanted = side == PlayerType.Real ? level.PlayerDoorNum : level.AiDoorNum;
        Dictionary<int, Transform> shown = ShownOf(side);
        // A board may have fewer places than its level asks for.
        for (int tries = 0; shown.Count < wanted && tries < MostTries; tries++)
        {
            int index = Chance.Range(0, Parent(side).childCount);
            if (shown.ContainsKey(index) || !CheckColumnDoorCount(side, index)) continue;
            Transform door = Parent(side).GetChild(index);
            var multiple = door.GetComponent<MultipleDoor>();
            // Drawn before the check, which compares the new multiple with those already shown. A
            // refused door is not entered and draws anew when it is picked again.
            multiple.OnRandomMultiple(side);
            if (Check5and10Count(side, multiple)) shown.Add(index, door);
        }
        return [.. shown.Values];
    }

    /// <summary>
    /// Indices with the same remainder by 4 share a column: with 0, 4 and 8 shown, 12 is refused.
    /// </summary>
    public bool CheckColumnDoorCount(PlayerType side, int index) =>
        ShownOf(side).Keys.Count(other => (other + 1) % Columns == (index + 1) % Columns) < MostInColumn;

    /// <summary>
    /// A side shows at most one 5 and one 10, though both may stand together; other multiples may
    /// repeat.
    /// </summary>
    public bool Check5and10Count(PlayerType side, MultipleDoor door) =>
        door.Multiple is not (5 or 10) || ShownOf(side).Values.All(other => other.GetComponent<MultipleDoor>().Multiple != door.Multiple);

    public void HideDoors(PlayerType side)
    {
        // Copied before the dictionary is cleared, because the callbacks below still need the
        // doors and their order.
        Transform[] hidden = [.. ShownOf(side).Values];
        ShownOf(side).Clear();
        foreach (Transform door in hidden)
            door.TweenScale(0, HideTime).OnEnd(() =>
            {
                door.gameObject.SetActive(false);
                if (door == hidden[^1] && GameManager.Instance.State != GameState.End) GameManager.Instance.CurMap.StartRandomMultipleDoor(side);
            });
    }

    public void RecycleBall(Transform ball) { foreach (MultipleDoor door in all) door.RecycleBall(ball); }
    public void IngoreBall(Transform ball) { foreach (MultipleDoor door in all) door.IngoreBall(ball); }
}
