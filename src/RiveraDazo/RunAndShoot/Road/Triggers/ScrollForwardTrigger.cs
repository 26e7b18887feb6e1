namespace RunAndShootEnter;

/// <summary>When the hero comes into its zone, something rolls towards him.</summary>
public class ScrollForwardTrigger : OnceTrigger
{
    /// <summary>Turns.</summary>
    public GameObject Obstacle;

    /// <summary>Moves.</summary>
    public GameObject FObstacle;

    /// <summary>Degrees and units a second.</summary>
    public float rotatingSpeed = 10, forwardSpeed = 10;

    public override void OnEnable() => isTrigger = false;

    protected override void Reach() { }

    public override void Update()
    {
        if (!isTrigger || !GameMgr.Instance.isPlaying) return;
        Obstacle.transform.localRotation *= Rotation.AngleAxis(-rotatingSpeed * Clock.deltaTime, Vector3.right);
        FObstacle.transform.position += Vector3.back * (forwardSpeed * Clock.deltaTime);
    }
}
