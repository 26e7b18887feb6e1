using System.IO;
using System.IO.Compression;
using Ostrel.Base;
using Server;

namespace Client.Tests.Update;

public class BundleListTests : UpdateTest
{
    [Fact]
    public void Without_a_server_the_package_is_all_there_is()
    {
        AssetBundleManager.s_IsLocalReviewing = true;
        Update();
        Assert.True(AssetsUpdator.usedLocalUpdateJson);
        Assert.Contains("words/hello.txt", AssetBundleManager.hashRemote.list.Keys);
        Assert.Empty(first.requests);
        Assert.Equal(AssetsUpdator.Status.LoadingLocalVersionInfo, AssetsUpdator.CurrStatus);
    }

    [Fact]
    public void The_list_comes_from_any_mirror_and_is_kept()
    {
        Publish(2);
        first.fault = _ => MirrorFault.WrongBody;
        Update();
        Assert.Equal(["words/new.txt"], AssetBundleManager.hashRemote.list.Keys);
        Assert.Equal(2, AssetsUpdator.local_config["remote_filesVer"]);
        Forgive("sent something else", "hashRemote parse error");

        EndClient();
        first.fault = _ => MirrorFault.None;
        Update();
        Assert.Equal(["words/new.txt"], AssetBundleManager.hashRemote.list.Keys);
        Assert.DoesNotContain(first.requests.Concat(second.requests), r => r.Contains("files"));
        Assert.Empty(errorsShown);
    }

    [Fact]
    public void A_list_that_cannot_be_kept_serves_this_start()
    {
        Publish(2);
        Directory.CreateDirectory(Persistent + "localfiles.txt");
        Update();
        Assert.Equal(["words/new.txt"], AssetBundleManager.hashRemote.list.Keys);
        Expect("The bundle list is not kept");
    }

    [Fact]
    public void The_package_knows_the_list_of_its_own_version()
    {
        Publish(1);
        Update();
        Assert.Contains("words/hello.txt", AssetBundleManager.hashRemote.list.Keys);
        Assert.DoesNotContain(first.requests.Concat(second.requests), r => r.Contains("files"));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Packed_lists_give_way_to_plain_ones_when_they_are_broken(bool broken)
    {
        Publish(3, new() { ["use_file2_zip"] = "true" });
        string archive = served + "/resource/3/files2.bytes";
        using (ZipArchive zip = ZipFile.Open(archive, ZipArchiveMode.Create)) zip.CreateEntryFromFile(served + "/resource/3/files2.txt", "files2.txt");
        if (broken) File.WriteAllText(archive, "PK no archive");
        Update();
        Assert.Equal(["words/new.txt"], AssetBundleManager.hashRemote.list.Keys);
        Assert.Equal(broken, first.requests.Contains("resource/3/files2.txt"));
        if (broken) errors.Clear();
    }

    [Fact]
    public void An_older_version_opens_when_the_list_does_not_come()
    {
        Packaged(new() { ["is_open_old_res_version"] = "true" });
        Publish(9, new() { ["use_inner_files"] = "true" });
        first.fault = second.fault = path => path.Contains("files") ? MirrorFault.Busy : MirrorFault.None;
        string folder = AssetBundleManager.HttpDownloadingPath;
        foreach (int version in new[] { 4, 7, 12 }) File.WriteAllText(folder + "hashRemoteVirtualFile" + version + ".txt", List(("old/" + version, 10)).Replace("\"0\"]", "\"0\",\"2\"]"));
        Update(speed: 8);
        Assert.Equal(["old/7"], AssetBundleManager.hashRemote.list.Keys);
        Assert.True(OldResVersionManager.IS_OLD_RES_VERSION);
        Assert.Equal("hashRemoteVirtual", AssetBundleManager.hashRemote.name);
        AssetBundleManager.BaseDownloadingURL = BaseLoader.GetBasePersistentUrl();
        // Loads lead to the persistent folder, not to the server that does not answer.
        Assert.Equal(AssetBundleManager.BaseDownloadingPath + "old/7", AssetBundleManager.hashRemote.pathFunc("old/7"));
        errors.Clear();
    }

    [Fact]
    public void An_older_version_opens_when_the_update_is_large()
    {
        Packaged(new() { ["is_open_old_res_version"] = "true" });
        Publish(9, list: List(("words/new.txt", 6000000)));
        Update();
        Assert.Equal(["words/hello.txt"], AssetBundleManager.hashRemote.list.Keys.Where(k => k.StartsWith("words")));
        Assert.Equal("hashRemoteVirtual", AssetBundleManager.hashRemote.name);

        EndClient();
        Preferences.SetInt("UseNewVersionEnterGame", 1);
        Update();
        Assert.Equal(["words/new.txt"], AssetBundleManager.hashRemote.list.Keys);
        Expect("UseNewVersionEnterGame == true");
    }

    [Fact]
    public void A_review_needs_its_servers()
    {
        Packaged(new() { ["reviewing_version"] = 5 });
        Publish(2, new() { ["reviewing_version"] = 5, ["reviewing_server_info_url"] = On(first, "servers.json") });
        File.WriteAllText(served + "/servers.json", """{"server_list": [{"server_id": 1}, 7, {"server_id": "2", "server_name": "Tide", "tcp_ip_port": ["127.0.0.1:900"], "is_new": true, "region_id": 1}]}""");
        Update();
        Assert.True(AssetsUpdator.s_IsReviewing);
        Assert.Equal("Tide", Assert.Single(Ostrel.Script.ServerInfo.Instance.GetTcpServerInfo()).servername);
        Assert.Contains("words/hello.txt", AssetBundleManager.hashRemote.list.Keys);
        Assert.DoesNotContain(first.requests.Concat(second.requests), r => r.Contains("files"));
        Expect("A game server is left out");
        Expect("A game server is left out");

        EndClient();
        File.WriteAllText(served + "/servers.json", "[]");
        Begin();
        Until(() => errorsShown.Count > 0, "the error");
        Assert.Equal(["EUpdateServerInfo Failed to update server info"], errorsShown);
        Expect("Failed to parse server info");
    }

    [Fact]
    public void The_list_is_saved_again_after_a_failed_save()
    {
        var list = new hashCheck { list = new() };
        AssetsSync.Instance.m_BaseDownloadingPath = served + "/blocked/";
        File.WriteAllText(served + "/blocked", "");
        list.Update("a", ["current", "1", "2", "3", "4"]);
        Assert.ThrowsAny<IOException>(() => AssetsSync.Instance.UpdateFileTxt(list));
        Assert.True(list.isDirty);
        File.Delete(served + "/blocked");
        AssetsSync.Instance.UpdateFileTxt(list);
        Assert.False(list.isDirty);
        Assert.Equal(["a"], hashCheck.Parse(File.ReadAllText(served + "/blocked/files.txt"), "", "", "").list.Keys);
    }
}
