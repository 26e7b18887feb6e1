/// <summary>Follows the player's hero, and sees a little more with each bar on his back.</summary>
public class CameraFollowPlayerComponent : Component
{
    const float Widening = 0.5f;

    public static CameraFollowPlayerComponent Instance;

    public float moveSpeed = 3;
    public Transform m_Player;

    /// <summary>From the camera to whom it follows.</summary>
    [NotStored] public Vector3 Dir;
    [NotStored] public Transform BackPlayerTarget;

    /// <summary>In degrees, without any bars.</summary>
    [NotStored] public float FieldOfView;

    Camera cameraComponent;
    PlayerHeroComponent playerHeroComponent;
    float lastValue;

    public override void Awake()
    {
        Instance = this;
        cameraComponent = GetComponent<Camera>();
    }

    public override void OnEnable()
    {
        // Kept so that Restart finds the way back after LookWin has changed m_Player.
        BackPlayerTarget = m_Player;
        playerHeroComponent = m_Player.GetComponent<PlayerHeroComponent>();
        if (playerHeroComponent == null) Log.Error("playerHeroComponent == null");
        Dir = m_Player.position - transform.position;
        FieldOfView = lastValue = cameraComponent.fieldOfView;
    }

    public override void Update()
    {
        if (playerHeroComponent == null) return;
        // One degree for each bar: a usual 60 with 3 bars gives 63. The count is whole, so a
        // single bar already passes the half degree below, and an unchanged count starts no new
        // tween.
        float target = FieldOfView + playerHeroComponent.Count;
        if (MathF.Abs(lastValue - target) <= 0.5f) return;
        cameraComponent.TweenFieldOfView(target, Widening);
        lastValue = target;
    }

    public override void LateUpdate()
    {
        // The share of the way is capped at 1, or a long frame would carry the camera past its
        // goal. At speed 3 a frame of 0.02 seconds covers 6 percent of what is left.
        if (m_Player != null) transform.position = Vector3.Lerp(transform.position, m_Player.position - Dir, MathF.Min(1, Clock.deltaTime * moveSpeed));
    }

    /// <summary>
    /// Changes only whom the camera follows; the width still depends on the bars of the hero found
    /// in OnEnable.
    /// </summary>
    public void LookWin(Transform target)
    {
        m_Player = target;
        ShowUsual();
    }

    public void Restart()
    {
        m_Player = BackPlayerTarget;
        ShowUsual();
    }

    void ShowUsual()
    {
        // Stopped first, as a running tween would overwrite the value set below.
        Tweens.Stop(cameraComponent);
        cameraComponent.fieldOfView = FieldOfView;
    }
}
