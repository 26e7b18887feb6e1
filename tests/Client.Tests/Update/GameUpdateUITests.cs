/*
 * Runs the start-up scene of a client made from the project's own content and checks where it
 * leads and what its screen tells the player. One test lets the scene run by itself; the others
 * remove the updater object and then call the static members of AssetsUpdator by hand, so that
 * progress, status and errors reach the screen in a known order.
 */
using Ostrel.Base;
using Ostrel.GameUp;
using Ostrel.Sdk;
using Packer;

namespace Client.Tests.Update;

/// <summary>The client's own start-up scene.</summary>
public sealed class GameUpdateUITests : ClientTest
{
    public GameUpdateUITests() : base(ProjectContent.InstallFolder)
    {
        BasicPhone.Register();
        Preferences.SetInt("ch_res_en", 1);
    }

    GameUpdateUI OpenWithoutUpdater()
    {
        SceneRequest scene = Scenes.Load("startup");
        Until(() => scene.isDone, "the scene");
        DestroyNow(GameObject.Find("AssetsUpdator"));
        host.Step(1);
        return FindObject<GameUpdateUI>();
    }

    [Fact]
    public void The_start_leads_to_the_main_scene()
    {
        // A null event counts as no listeners. The same count after the main scene has come shows
        // that the start-up scene took its own listeners off this static event again.
        int before = AssetsUpdator.OnCompleted?.GetInvocationList().Length ?? 0;
        Scenes.Load("startup");
        Until(() => Scenes.active.name == "main", "the main scene");
        Assert.Equal(before, AssetsUpdator.OnCompleted?.GetInvocationList().Length ?? 0);
        Assert.False(AssetsUpdator.IsReady);
    }

    [Fact]
    public void Progress_is_told_in_per_cent_or_bytes()
    {
        GameUpdateUI screen = OpenWithoutUpdater();
        AssetsUpdator.StartDownloadApk("2.0");
        AssetsUpdator.OnProgress(50, 100);
        Assert.Equal("Downloading 2.0: 50 %", screen.GetInfoText());
        Assert.Equal(0.5f, screen.progressBar.value);
        // 1 MiB of 15 MiB, then 3 MiB two seconds later: 2 MiB in 2 s gives 1024.0KB/s, and 3 of
        // 15 gives 20 %.
        AssetsUpdator.OnProgress(1048576, 15728640);
        host.StepSeconds(2);
        AssetsUpdator.OnProgress(3145728, 15728640);
        Assert.Equal("Downloading 2.0(15.00M 1024.0KB/s): 20 %", screen.GetInfoText());
        // Going back to 0 bytes must show a speed of 0.0, not a negative one; 1500000 / 1048576 is
        // 1.43.
        AssetsUpdator.OnProgress(0, 1500000);
        Assert.Contains("(1.43M 0.0KB/s)", screen.GetInfoText());
        AssetsUpdator.IsUpdateDll(true);
        AssetsUpdator.OnStatusChanged(AssetsUpdator.Status.WaitingForExtraction);
        Assert.StartsWith("Unpacking (", screen.GetInfoText());
    }

    [Theory]
    [InlineData("99.0", false)]
    [InlineData("0.9", true)]
    public void A_forced_update_may_be_put_off_by_newer_clients(string limit, bool maySkip)
    {
        GameUpdateUI screen = OpenWithoutUpdater();
        AssetsUpdator.UpdateConfig = new() { ["skip_install_version"] = limit };
        AssetsUpdator.OnError(AssetsUpdator.ErrCode.EShowAppStoreUI, "old");
        Assert.True(screen.forceUpdateAppStore.activeSelf);
        Assert.Equal(maySkip, screen.forceUpdateAppStore.transform.Find("btns/skip").gameObject.activeSelf);
        AssetsUpdator.OnError(AssetsUpdator.ErrCode.EDownloadPatch, "gone");
        Assert.Contains("(EDownloadPatch)", screen.GetInfoText());
        Expect("OnUpdateError EDownloadPatch - gone");
    }
}
