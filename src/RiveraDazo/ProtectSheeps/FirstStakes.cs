namespace ProtectSheeps;

/// <summary>In the first level a hand taps where the gap is, until a stake stands there; then it shows the next place.</summary>
public class FirstStakes : Component
{
    public GameObject hand;

    /// <summary>Places on the meadow.</summary>
    public Vector3[] gap = [];

    public override void Update()
    {
        GameMgr game = GameMgr.Instance;
        bool isTaught = LevelMgr.Instance.levelId == 1 && !game.isOver && game.endPoints is null;
        int next = isTaught ? Array.FindIndex(gap, place => ProtectSheepsEnter.Instance.mLvGameObj.GetComponent<Meadow>().Nearest(place).walkable) : -1;
        hand.SetActive(next >= 0);
        // On an overlay a unit is a pixel.
        if (next >= 0) hand.transform.position = (Vector2)Camera.main.WorldToScreenPoint(gap[next]);
    }
}
