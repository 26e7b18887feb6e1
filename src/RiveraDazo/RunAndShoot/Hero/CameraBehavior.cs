namespace RunAndShootEnter;

/// <summary>Shakes the picture.</summary>
public class CameraBehavior : Component
{
    public static CameraBehavior Instance;

    public Camera camera;

    /// <summary>Of the screen.</summary>
    public float BaseVibrateAmplitude = 0.01f;
    public float CurrentVibrateCoeff = 1;
    float VibrationTimer;
    bool IsVibrating;

    public override void Awake() => Instance = this;

    public void VibrateCamera(float VibrateCoeff, float VibrateSeconds) => (IsVibrating, CurrentVibrateCoeff, VibrationTimer) = (true, VibrateCoeff, VibrateSeconds);

    public override void Update()
    {
        if (!IsVibrating || Clock.timeScale == 0) return;
        float reach = BaseVibrateAmplitude * CurrentVibrateCoeff;
        // Larger by its reach: an edge that it left free would keep the picture before.
        camera.rect = new Rect(reach * (Chance.value - 1), reach * (Chance.value - 1), 1 + reach, 1 + reach);
        VibrationTimer -= Clock.deltaTime;
        if (VibrationTimer > 0) return;
        (IsVibrating, VibrationTimer) = (false, 0);
        camera.rect = new Rect(0, 0, 1, 1);
    }
}
