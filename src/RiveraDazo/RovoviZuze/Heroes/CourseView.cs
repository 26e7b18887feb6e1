/// <summary>Keeps the whole width of a floor in the picture, wherever on it the player runs. After the race the winner is in the middle.</summary>
[ClassOrder(1)]
public class CourseView : Component
{
    /// <summary>The middle of each floor, the first one first.</summary>
    public float[] middles = [];

    PlayerHeroComponent hero;
    float x;
    bool hasBegun;

    public override void Start()
    {
        hero = GetComponent<CameraFollowPlayerComponent>().m_Player.GetComponent<PlayerHeroComponent>();
        x = middles[0];
    }

    // After the camera has followed him.
    public override void LateUpdate()
    {
        bool isRunning = GameApplicationManager.Instance.GameIsRunning;
        hasBegun |= isRunning;
        if (hasBegun && !isRunning) return;
        x = Maths.Lerp(x, middles[Math.Max(hero.CurrentMapLayer, 1) - 1], MathF.Min(1, Clock.deltaTime * 2));
        transform.position = transform.position with { x = x };
    }
}
