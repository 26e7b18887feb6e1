using System.Text;

namespace Bench;

/// <summary>A reference from one asset to another is found among 1,000 open bundles, against a look into one dictionary.</summary>
sealed class ReferencesToBundles : Row
{
    const int Count = 1000;

    /// <summary>Few, so that a busy machine leaves one of the measurements alone.</summary>
    const int Rounds = 5;

    public override string name => "a reference with 1,000 bundles open, against a dictionary";

    /// <summary>Three look-ups in larger tables. Asking each bundle would take thousands of times as long.</summary>
    public override double target => 12;

    public override double Measure()
    {
        using var host = new HeadlessHost();
        string[] paths = Enumerable.Range(0, Count).Select(i => "texts/" + i + ".txt").ToArray();
        foreach (string path in paths) Bundle.Open(BundleFormat.Write([new PackedAsset { path = path, name = "text", bytes = Encoding.UTF8.GetBytes(path) }]));
        Dictionary<string, LoadedAsset> plain = paths.ToDictionary(path => path, global::Engine.Bundles.Find);
        int found = 0;
        double ratio = Ratio(
            () => { for (int round = 0; round < Rounds; round++) foreach (string path in paths) if (global::Engine.Bundles.Find(path) is not null) found++; },
            () => { for (int round = 0; round < Rounds; round++) foreach (string path in paths) if (plain.GetValueOrDefault(path) is not null) found++; }, rounds: 100);
        if (found % (Rounds * Count) != 0) throw new InvalidOperationException("Some references led nowhere");
        return ratio;
    }
}
