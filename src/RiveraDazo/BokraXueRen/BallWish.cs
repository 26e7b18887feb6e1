namespace BokraXueRen;

/// <summary>Snow hardly hurts somebody in armour: for a moment a thought over him shows what would.</summary>
public class BallWish : Component
{
    const float Seconds = 1.2f;

    /// <summary>Half of the thought's width, in metres.</summary>
    const float Half = 0.9f;

    public GameObject thought;

    float until;

    public override void Awake() => GetComponent<DamageReceiver>().hurt += _ =>
    {
        // Without a ball, or an imp to make one of, only snow is left.
        if (BokraXueRenGame.Instance.m_enemys.Count > 1 || FindObjects<SnowMove>().Length > 0) until = Clock.time + Seconds;
    };

    /// <summary>The pool lends him again.</summary>
    public override void OnEnable() => until = 0;

    public override void LateUpdate()
    {
        float middle = BokraXueRenGame.Instance.m_cam.transform.position.x, edge = BokraXueRenGame.HalfWidth, x = transform.position.x;
        // Outside the picture an arrow shows the way to him.
        thought.SetActive(Clock.time < until && MathF.Abs(x - middle) <= edge);
        Vector3 at = thought.transform.position;
        thought.transform.position = new Vector3(Math.Clamp(x, middle - edge + Half, middle + edge - Half), at.y, at.z);
    }
}
