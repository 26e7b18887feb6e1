/*
 * Shakes the picture by shifting the camera's view rectangle. Enabling the component starts a
 * shake, Update counts it down and switches the component off, and OnDisable puts the full picture
 * back. Awake registers it with the car controller, which must exist by then.
 */
namespace DriftPark;

/// <summary>Shakes the picture for a moment whenever it is switched on.</summary>
public class DriftParkCamera : Component
{
    public float shakeLevel = 3, setShakeTime = 0.5f, shakeFps = 45;

    /// <summary>Share of the picture by which each level moves it.</summary>
    public float shakeDelta = 0.005f;

    [NotStored] public bool isshakeCamera;
    [NotStored] public float fps, shakeTime, frameTime;
    [NotStored] public Camera selfCamera;

    public override void Awake()
    {
        selfCamera = GetComponent<Camera>();
        DriftParkControllerCar.Ins.carCamera = this;
        DriftParkControllerCar.Ins.TheCamera = selfCamera;
    }

    public override void OnEnable()
    {
        isshakeCamera = true;
        selfCamera = GetComponent<Camera>();
        (fps, shakeTime, frameTime, shakeDelta) = (shakeFps, setShakeTime, 0.03f, 0.005f);
    }

    public override void OnDisable()
    {
        selfCamera.rect = new Rect(0, 0, 1, 1);
        isshakeCamera = false;
    }

    public override void Update()
    {
        if (!isshakeCamera || shakeTime <= 0) return;
        shakeTime -= Clock.deltaTime;
        if (shakeTime <= 0)
        {
            enabled = false;
            return;
        }
        frameTime += Clock.deltaTime;
        // Moves the picture at most fps times a second. OnEnable starts frameTime at 0.03, above 1
        // / 45 = 0.022, so with the default rate the first update already moves it.
        if (frameTime <= 1 / fps) return;
        frameTime = 0;
        selfCamera.rect = new Rect(Offset(), Offset(), 1, 1);
    }

    float Offset() => shakeLevel * shakeDelta * (2 * Chance.value - 1);
}
