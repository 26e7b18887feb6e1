namespace BrickTower;

/// <remarks>Kept: no bot has it. They turn aside while they carry their bricks home.</remarks>
public class ToTowerAvoidState : IState
{
    public void OnEnter() { }
    public void OnUpdate() { }
    public void OnExit() { }
}
