namespace vuskDaroRavuve.Scripts.UI;

/// <summary>Goes with a harvester: a gauge of its energy, or of the time that its speed-up still has, and an arrow that moves out as it drives faster.</summary>
public class VelocityDirectionItem : MsgBehaviour
{
    /// <summary>Canvas units from the middle to the arrow: while it stands, and how much further at full speed.</summary>
    const float Near = 110, Further = 40;

    /// <summary>Below that many metres a second it counts as standing.</summary>
    const float Standing = 0.001f;

    public Image processImage, arrowImage;
    [NotStored] public Role role;

    /// <summary>How much of the ring is a full gauge.</summary>
    public float processLengthFactor = 0.25f;

    Rectangle myRectTransform;
    Body myRigidbody;
    MoveCtrl myMoveCtrl;

    /// <summary>The gauge as it is designed, and during a speed-up.</summary>
    Color oProcessImageColor, tProcessImageColor = new(1, 0, 1, 0.8f);

    // Markers are lent again and again: one that came back during a fever still shows its colour.
    public override void Awake() => oProcessImageColor = processImage.color;

    public void InitParams(Role role)
    {
        this.role = role;
        myRigidbody = role.GetComponent<Body>();
        myMoveCtrl = role.GetComponent<MoveCtrl>();
        myRectTransform = (Rectangle)transform;
        LateUpdate();
    }

    public override void LateUpdate()
    {
        if (role == null) return;
        float full = role.isSpeedUp ? 1 - (Clock.time - role.speedUpStartTime) / role.SpeedUpTimeSpan : role.energy / role.maxEnergy;
        processImage.fillAmount = processLengthFactor * full;
        processImage.color = role.isSpeedUp ? tProcessImageColor : oProcessImageColor;

        Vector2 onScreen = LevelCameraCtrl.Instance.wCamera.WorldToScreenPoint(role.transform.position);
        if (myRectTransform.ScreenToWorld(onScreen, processImage.canvas.worldCamera, out Vector3 place)) myRectTransform.position = place;

        float speed = myRigidbody.velocity.magnitude;
        Vector3 way = speed < Standing ? role.transform.forward : myMoveCtrl.direction;
        myRectTransform.localEulerAngles = new Vector3(0, 0, Vector2.SignedAngle(Vector2.up, new Vector2(way.x, way.z)));
        arrowImage.transform.localPosition = new Vector3(0, Near + Further * Math.Clamp(speed * 0.5f, 0, 1), 0);
    }
}
