namespace vuskDaroRavuve.Scripts;

/// <summary>Waits for the next frame.</summary>
public class WaitForUpdate : WaitRequest
{
    public override bool keepWaiting => false;
}
