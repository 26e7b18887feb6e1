namespace DrawBreak;

/// <summary>Drives all the time.</summary>
public class EnemyCtrl : CharactorCtrl
{
    public override void FixedUpdate()
    {
        if (!GameManager.instance.isRunning) return;
        if (carMode) foreach (WheelColCtrl pair in wheelCols) pair.SetDrive(moveSpeed);
        else foreach (WheelCtrl wheel in wheels) wheel.WheelMove(moveSpeed, maxSpeed);
    }
}
