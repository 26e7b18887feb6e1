using RiveraDazo.RovoviZuze.Game.Script.Tag;

/// <summary>Keeps the whole width of a floor in the picture, wherever on it the player runs. After the race the camera goes near to the winner.</summary>
[ClassOrder(1)]
public class CourseView : Component
{
    /// <summary>The middle of each floor, the first one first.</summary>
    public float[] middles = [];

    /// <summary>Of the usual distance, after the race.</summary>
    const float Near = 0.6f;

    CameraFollowPlayerComponent follower;
    PlayerHeroComponent hero;
    float x;
    bool hasBegun, isOver;

    public override void Start()
    {
        follower = GetComponent<CameraFollowPlayerComponent>();
        hero = follower.m_Player.GetComponent<PlayerHeroComponent>();
        x = middles[0];
    }

    // After the camera has followed him.
    public override void LateUpdate()
    {
        bool isRunning = GameApplicationManager.Instance.GameIsRunning;
        hasBegun |= isRunning;
        if (isOver) return;
        if (hasBegun && !isRunning)
        {
            isOver = true;
            follower.Dir = transform.forward * follower.Dir.magnitude * Near;
            // A cut: the bridges go, and the heroes stand on the podium at once.
            if (FindObject<GameWinTag>().isOver) transform.position = follower.m_Player.position - follower.Dir;
            return;
        }
        x = Maths.Lerp(x, middles[Math.Max(hero.CurrentMapLayer, 1) - 1], MathF.Min(1, Clock.deltaTime * 2));
        transform.position = transform.position with { x = x };
    }
}
