namespace DrawBreak;

/// <summary>Drives all the time. In the first race it waits for the player, who still has to find out how to drive.</summary>
public class EnemyCtrl : CharactorCtrl
{
    public override void FixedUpdate()
    {
        if (!GameManager.instance.isRunning || (DrawBreakEnter.Instance.levelNum == 1 && GameManager.instance.charactor.firstRun)) return;
        if (carMode) foreach (WheelColCtrl pair in wheelCols) pair.SetDrive(moveSpeed);
        else foreach (WheelCtrl wheel in wheels) wheel.WheelMove(moveSpeed, maxSpeed);
    }
}
