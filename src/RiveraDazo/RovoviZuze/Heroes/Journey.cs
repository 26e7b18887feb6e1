using RiveraDazo.RovoviZuze.Game.Script;
using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>How much of the way to the finish the player has behind him, in percent.</summary>
public class Journey : Component
{
    float start, length;

    public override void Start()
    {
        start = transform.position.z;
        length = FindObject<GameWinTag>().transform.position.z - start;
        RovoviZuzeGameEnter.Instance.goal = 100;
    }

    public override void Update()
    {
        RovoviZuzeGameEnter entry = RovoviZuzeGameEnter.Instance;
        if (GameApplicationManager.Instance.GameIsRunning) entry.reached = Math.Clamp((int)(100 * (transform.position.z - start) / length), entry.reached, 99);
    }
}
