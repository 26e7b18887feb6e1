namespace vuskVuduzUzizo.SampleFrame02.Scripts.AI.Interface;

public interface IState
{
    void OnEnter();

    /// <summary>Once a tick while it is in force.</summary>
    void Do();
    void OnExit();
}
