namespace RunAndShootEnter;

/// <summary>Lets light, fog and sky change on the way.</summary>
public class TestEnvironment : Component
{
    public static TestEnvironment Instance;

    public override void Awake() => Instance = this;

    public void StartLoopEnvironment() { }
    public void EndLoopEnvironment() { }
}
