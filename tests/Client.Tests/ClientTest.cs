using System.Diagnostics;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;

namespace Client.Tests;

/// <summary>A client that has its package and no server.</summary>
public abstract class ClientTest : EngineTest
{
    protected ClientTest(string installFolder, DateTime? startDate = null) : base(new HostOptions { installFolder = installFolder, startDate = startDate })
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
    }

    /// <summary>Lets frames pass until something holds.</summary>
    protected void Until(Func<bool> holds, string what = "what the test waits for", int seconds = 20)
    {
        for (var watch = Stopwatch.StartNew(); !holds();)
        {
            Assert.True(watch.Elapsed.TotalSeconds < seconds, what + " did not come; errors: " + string.Join("\n", errors));
            host.Step(1);
            Thread.Sleep(1);
        }
    }
}
