/*
 * Checks how OldResVersionManager saves bundle lists as hashRemoteVirtualFile followed by a
 * version, and how it later picks one of them. The first test changes the shared lists while a
 * save is held up; the second puts saved lists into the download folder and asks for the best one.
 * Both work on static state and on the PreloadVirtualVersion preference.
 */
using System.IO;
using System.Threading;
using Ostrel.Base;

namespace Client.Tests.Update;

public class OlderVersionTests : UpdateTest
{
    [Theory]
    [InlineData("hashRemote")]
    [InlineData("hashRemoteVirtual")]
    public void A_saved_list_holds_what_was_there_when_the_save_began(string remote)
    {
        AssetBundleManager.hashRemote = hashCheck.Parse(List(("packaged", 1), ("loaded", 2), ("far", 3)), "", "", "");
        hashCheck packaged = hashCheck.Parse(List(("packaged", 1)), "", "", "");
        (AssetBundleManager.hashRemote.name, packaged.name) = (remote, "hashStreamingAssets");
        AssetBundleManager.mCacheList = [packaged, AssetBundleManager.hashRemote];
        OldResVersionManager.SetIsSaveHashRemoteVirtual(true);
        using var gate = new ManualResetEventSlim();
        // Holds the save at this callback until the gate opens, for five seconds at most, so that
        // EndUseNewResList can run while the save is unfinished.
        OldResVersionManager.createVirtualRemoteCallback = _ => gate.Wait(5000);
        OldResVersionManager.BeginUseNewResList();
        // Added before the save begins, so it has to appear in the file although the new list is
        // closed before the save ends.
        OldResVersionManager.AddNewResList(new() { ["loaded"] = ["current", "9", "9", "9", "9"] });
        bool done = false;
        OldResVersionManager.CreateHashRemoteVirtualOfCurrentDownLoad("newVersion_res_load__preload", true, "http://a/resource/31/files.txt", null, true, () => done = true);
        OldResVersionManager.EndUseNewResList();
        gate.Set();
        Until(() => done, "the save");
        // The callback is static and would otherwise use the gate after it is disposed.
        OldResVersionManager.createVirtualRemoteCallback = null;
        hashCheck saved = hashCheck.Parse(File.ReadAllText(AssetBundleManager.HttpDownloadingPath + "hashRemoteVirtualFile31.txt"), "", "", "");
        // The type is 1 for the packaged bundle, 3 for the one loaded since and 4 for the one that
        // is still only on the server.
        Assert.Equal((1, 3, 4), (OldResVersionManager.GetFilePathType(saved, "packaged"), OldResVersionManager.GetFilePathType(saved, "loaded"), OldResVersionManager.GetFilePathType(saved, "far")));
        Assert.Equal(31, Preferences.GetInt("PreloadVirtualVersion"));
    }

    [Theory]
    [InlineData(18, 0, 15)]
    [InlineData(18, 19, 15)]
    [InlineData(19, 19, 19)]
    [InlineData(11, 0, 3)]
    public void The_newest_saved_version_that_the_servers_have_is_chosen(int remote, int preload, int chosen)
    {
        // Version 19 is saved only when the servers have it too; in the second row the preference
        // therefore names a list that does not exist. For a remote version of 18 the candidates
        // are 3, 12, 15 and 20, and 15 is the highest that is not above 18.
        foreach (int version in new[] { 3, 12, 15, 19, 20 }.Where(v => v != 19 || remote == 19))
            File.WriteAllText(AssetBundleManager.HttpDownloadingPath + $"hashRemoteVirtualFile{version}.txt", List(("v" + version, 1)));
        Preferences.SetInt("PreloadVirtualVersion", preload);
        OldResVersionManager.SetIsOpenOldResVersion(true);
        OldResVersionManager.SetRemoteFilesUrl("http://a/resource/" + remote + "/files.txt", false);
        bool opened = false;
        _ = Dispatcher.instance;
        OldResVersionManager.UseOldResVersion("{test}", () => opened = true, "", "", "");
        Until(() => opened, "the list");
        Assert.Equal(["v" + chosen], OldResVersionManager.GetNowHashRemote().list.Keys);
        Assert.Equal(chosen, OldResVersionManager.GetOldResVersion());
        // A preloaded version stays noted only while it is ahead of the servers: 19 is kept at
        // remote 18 and cleared to 0 at remote 19.
        Assert.Equal(preload > 0 && remote < preload ? preload : 0, Preferences.GetInt("PreloadVirtualVersion"));
    }
}
