namespace vuskVuduzUzizo.SampleFrame02.Scripts.AI.Interface;

/// <summary>Something that thinks with a <see cref="StateMac"/>.</summary>
public interface IAIObject
{
    void AwakeAI();
    void SleepAI();
    void InitAIMac();
}
