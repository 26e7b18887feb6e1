namespace RunAndShootEnter;

/// <summary>Changes light, fog and sky.</summary>
public class EnvironmentMgr : Component
{
    public static EnvironmentMgr Instance;

    public override void Awake() => Instance = this;

    /// <summary>Goes on to the next set.</summary>
    public void SetEnvironment() { }
}
