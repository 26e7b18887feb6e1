namespace BrickRunnerEnter;

/// <summary>Hears the calls of the runner's clips.</summary>
public class PlayerFrameEvent : Component
{
    public void AttackBack() { }
}
