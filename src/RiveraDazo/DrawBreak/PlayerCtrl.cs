namespace DrawBreak;

/// <summary>Drives while the finger is down.</summary>
public class PlayerCtrl : CharactorCtrl
{
    [NotStored] public bool firstRun = true;

    /// <summary>A press waits here for the next physics step: not every frame has one.</summary>
    bool isPressed;

    public override void Update() => isPressed |= Input.GetMouseButtonDown(0);

    public override void FixedUpdate()
    {
        bool press = isPressed;
        isPressed = false;
        if (!GameManager.instance.isRunning || (!press && !Input.GetMouseButton(0))) return;
        if (EventSystem.current.IsPointerOver())
        {
            if (press) Log.Info(1);
            return;
        }
        if (firstRun) AudioManager.instance.Play("Tires");
        if (firstRun || press) AudioManager.instance.Play("SpeedBoost");
        firstRun = false;
        if (!carMode && Input.GetMouseButton(0)) foreach (WheelCtrl wheel in wheels) wheel.WheelMove(moveSpeed, maxSpeed);
    }
}
