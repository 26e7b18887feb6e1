namespace Engine;

/// <summary>Assets that are being made; done in the next frame.</summary>
public sealed class AssetRequest : EngineRequest
{
    /// <summary>What was asked for; null when it is not there.</summary>
    public EngineObject asset => all.Length == 0 ? null : all[0];
    public EngineObject[] all { get; private set; } = [];

    internal AssetRequest(Func<EngineObject[]> load) => Dispatcher.Post(() =>
    {
        Guard.Run(() => all = load());
        Finish();
    });
}
