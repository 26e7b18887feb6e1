namespace Engine;

/// <summary>A bundle that is being opened.</summary>
public sealed class BundleRequest : EngineRequest
{
    /// <summary>The bundle; null until it is done, and when it could not be opened.</summary>
    public Bundle bundle { get; private set; }

    internal BundleRequest(string path, Func<List<PackedAsset>> read)
    {
        PlayScope opener = PlayScope.current;
        // Where time moves by the step alone, a bundle comes with the same frame in each run: the next one does the work itself.
        if (Clock.realSource is null) Dispatcher.Post(() => End(Read()));
        else Background.Run(() =>
        {
            List<PackedAsset> assets = Read();
            Dispatcher.Post(() => End(assets));
        });

        // Whatever a damaged file does to its reader, the request ends.
        List<PackedAsset> Read()
        {
            List<PackedAsset> assets = null;
            Guard.Run(() => assets = read());
            return assets;
        }

        void End(List<PackedAsset> assets)
        {
            // What a closed game asked for never comes.
            if (opener is { isOpen: false }) return;
            Guard.Run(() => PlayScope.RunUnder(opener, () => bundle = Bundle.Begin(path, assets)));
            Finish();
        }
    }
}
