namespace vuskDaroRavuve.Scripts;

/// <summary>Beside the camera: it sees further around while the player's fever lasts, as the cutter is wider then.</summary>
public class FeverView : Component
{
    /// <summary>Degrees.</summary>
    public float wider = 7;

    /// <summary>The share of the way that it takes in a second.</summary>
    const float Pace = 4;

    float calm;
    Camera own;

    public override void Awake()
    {
        own = GetComponent<Camera>();
        calm = own.fieldOfView;
    }

    public override void LateUpdate()
    {
        StepCtrl field = LevelManager.Instance == null ? null : LevelManager.Instance.currentStep;
        bool isFever = field != null && field.player != null && field.player.speedUpBuff > 0;
        own.fieldOfView = Maths.Lerp(own.fieldOfView, isFever ? calm + wider : calm, Pace * Clock.deltaTime);
    }
}
