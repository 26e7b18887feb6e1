using System.Diagnostics;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Script;
using Packer;

namespace Games.Tests;

/// <summary>The whole client on its own content, without a window: the wall of games is open.</summary>
public abstract partial class ClientTest : EngineTest
{
    protected ClientTest() : base(new HostOptions { installFolder = ProjectContent.InstallFolder })
    {
        hand = new Hand(host);
        Ostrel.Sdk.BasicPhone.Register();
        AssetBundleManager.s_IsLocalReviewing = true;
        AssetBundleManager.serverUpdateJson = "{}";
        Scenes.Load("main");
        // The start has other threads and takes more or fewer frames each time. None of them counts, so that games take the same course in every run.
        try
        {
            Until("the wall of games", () => LuaManager.Instance != null && LuaManager.Instance.luaEnv is not null && (bool)scripts.Run("return require('hub').isReady == true")[0], frameSeconds: 0);
        }
        catch
        {
            // Nobody disposes a test whose constructor failed, and one host left running fails all tests after it.
            host.Dispose();
            throw;
        }
        ListenToGames();
        Chance.Seed(1);
    }

    protected ScriptRuntime scripts => LuaManager.Instance.luaEnv;

    /// <summary>Lets frames pass while files are loaded.</summary>
    protected void Until(string what, Func<bool> holds, double frameSeconds = 1 / 60.0)
    {
        var watch = Stopwatch.StartNew();
        for (int frames = 0; !holds(); frames++)
        {
            // Most of the way is the main thread's own, and only the rest has to wait for others.
            Thread.Sleep(frames % 8 == 7 ? 1 : 0);
            Assert.True(watch.Elapsed.TotalSeconds < 60, what + " did not come; errors: " + string.Join("\n", errors));
            // What failed is tried again after a pause, which needs time that moves.
            host.Step(1, errors.Count > 0 ? 1 / 60.0 : frameSeconds);
        }
    }

    /// <summary>Lets the game go on until something holds that depends on nobody else.</summary>
    /// <param name="frames">So many may pass.</param>
    protected void Until(string what, Func<bool> holds, int frames)
    {
        for (; !holds(); host.Step())
            if (frames-- == 0) Assert.Fail(what + " did not come; the game is " + state + " and has told: " + string.Join(", ", told));
    }
}
