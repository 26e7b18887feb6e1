/*
 * Starts the engine host on a given install folder and sets the static bundle settings for local
 * use, which derived constructors may replace because they run afterwards.
 */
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
}
