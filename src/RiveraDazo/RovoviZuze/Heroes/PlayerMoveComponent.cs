using RiveraDazo.RovoviZuze.Game.Script;

/// <summary>Steers the player's hero; only that one has it.</summary>
public class PlayerMoveComponent : Component
{
    /// <summary>Metres a second, and how fast it turns.</summary>
    public float MoveSpeed = 4.5f, AngleSpeed = 1000;
    public GameJoystickView touch;

    PlayerHeroAnimationComponent motion;

    public override void Awake() => motion = GetComponent<PlayerHeroAnimationComponent>();

    public override void Update()
    {
        // Whoever still holds the stick would run off the podium.
        if (!GameApplicationManager.Instance.GameIsRunning) return;
        var way = new Vector3(touch.Horizontal, 0, touch.Vertical);
        if (way != Vector3.zero)
        {
            transform.Translate(0, 0, MoveSpeed * Clock.deltaTime);
            transform.rotation = Rotation.Slerp(transform.rotation, Rotation.LookRotation(way), Maths.Clamp01(Clock.deltaTime * AngleSpeed));
            motion.PlayRun();
        }
        else if (!motion.IsWinOrLost()) motion.PlayIdle();
    }
}
