/*
 * Checks which update file the updater goes by: the one in the package, a copy in the persistent
 * folder, or the servers' answer. Tests shape these with Packaged, Publish and direct writes, and
 * then run Update, or Begin and Until where something must happen midway. The version in files_url
 * tells the sources apart, since the package names resource/1 and most tests publish version 2.
 */
using System.IO;
using System.Text;
using Ostrel.Base;
using Ostrel.Common;
using Server;

namespace Client.Tests.Update;

public class UpdateFileTests : UpdateTest
{
    [Fact]
    public void Scrambled_files_are_read_like_plain_ones()
    {
        Packaged(new() { ["p_encryptUpdateAndServerInfo"] = "true" });
        Publish(2);
        // 90 is also the update_scramble_byte in the package's settings, and applying the same XOR
        // twice restores the text. Without the plain file, only update.data can lead to version 2.
        File.WriteAllBytes(served + "/update.data", AlgorithmUtils.XorEncrypt(File.ReadAllBytes(served + "/update.json"), 90));
        File.Delete(served + "/update.json");
        Update();
        Assert.Contains("update.data", first.requests);
        Assert.Equal(2, AssetsUpdator.local_config["remote_filesVer"]);
    }

    [Fact]
    public void A_mark_that_an_editor_put_before_the_file_does_no_harm()
    {
        Publish(2);
        // Passing Encoding.UTF8 writes the byte order mark, which Publish leaves out.
        File.WriteAllText(served + "/update.json", File.ReadAllText(served + "/update.json"), Encoding.UTF8);
        Update();
        Assert.Equal(2, AssetsUpdator.local_config["remote_filesVer"]);
    }

    [Fact]
    public void The_local_file_serves_after_four_seconds_and_late_answers_change_nothing()
    {
        Packaged(new() { ["use_local_update_json_new"] = "true" });
        Publish(2);
        bool isOpen = false;
        // Both mirrors read isOpen at each request, so setting it later opens them while the
        // updater is running.
        first.fault = second.fault = _ => isOpen ? MirrorFault.None : MirrorFault.Busy;
        Begin();
        Until(() => AssetsUpdator.UpdateConfig is not null, "the local file", speed: 8);
        Assert.True(AssetsUpdator.usedLocalUpdateJson);
        isOpen = true;
        Until(() => completed > 0, "completion");
        // The extra frames give late answers time to arrive; the version must still be the
        // package's 1, not the published 2.
        host.Step(120);
        Assert.Equal(1, AssetsUpdator.local_config["remote_filesVer"]);
        errors.Clear();
    }

    [Fact]
    public void A_copy_with_a_higher_version_names_the_servers()
    {
        Publish(2);
        Directory.CreateDirectory(Persistent);
        // Version 5 is above the package's 1, so the address in this copy is used, with $platform
        // replaced by Android. It names the second mirror, while the package names the first.
        File.WriteAllText(Persistent + "update.json", Json.Write(new { version = 5, update_url = On(second, "$platform/update.json") }));
        Directory.CreateDirectory(served + "/Android");
        File.Move(served + "/update.json", served + "/Android/update.json");
        Update();
        Assert.Contains("Android/update.json", second.requests);
        Assert.DoesNotContain("update.json", first.requests);
    }

    [Fact]
    public void Nobody_waits_for_mirrors_that_no_file_names()
    {
        // An empty list replaces the mirrors in both files, and the saved copy names no address at
        // all. The package's single update_url remains.
        var none = new Dictionary<string, object> { ["update_urls"] = Array.Empty<string>() };
        Packaged(none);
        Publish(2, none);
        Directory.CreateDirectory(Persistent);
        File.WriteAllText(Persistent + "update.json", """{"version": 5}""");
        Update();
        Assert.Equal(["words/new.txt"], AssetBundleManager.hashRemote.list.Keys);
    }

    [Fact]
    public void An_answer_in_the_frame_in_which_the_local_file_takes_over_changes_nothing()
    {
        Publish(2);
        var local = new Dictionary<string, object> { ["files_url"] = On(first, "resource/1/files.txt") };
        // The message with the list's address serves as the moment at which the answer is being
        // handled. Should the client stop logging it, the local values would never be set and the
        // test would fail.
        Log.received += (message, _, _) => { if (message.Contains("resource/2/files.txt")) AssetsUpdator.UpdateConfig ??= local; };
        Update();
        Assert.Same(local, AssetsUpdator.UpdateConfig);
    }

    [Theory]
    [InlineData("""{"extConfig": [{"Key": "update", "Value": ""}, {"Key": "operationConfig", "Value": "{\"is_open_old_res_version\": true}"}]}""", 0)]
    [InlineData("""{"extConfig": [{"Key": "operationConfig", "Value": "no json"}]}""", 6)]
    [InlineData("""{"extConfig": [{"Key": "operationConfig", "Value": "{\"is_open_old_res_version\": true}"}]}""", 0)]
    [InlineData("""{"extConfig": [{"Key": "update", "Value": "{\"version\": 8, \"vision\": 9}"}]}""", 0)]
    [InlineData("{}", 0)]
    public void Extra_parameters_never_hold_the_start_up(string answer, int failures)
    {
        AnswerOfSdk(answer);
        // Keys named here keep the package's value: parameters with version 8 and vision 9 leave
        // version at 1 but change vision from 7 to 9.
        Packaged(new() { ["use_specific_updatejson"] = true, ["specific_updatejson"] = "version,other" });
        Publish(2);
        Update();
        Assert.Equal(failures, errors.Count(e => e.Contains("扩展参数异常")));
        // The switch is on only where operationConfig holds readable JSON; an empty update value
        // beside it does not matter.
        Assert.Equal(answer.Contains("operationConfig") && failures == 0, OldResVersionManager.isOpenOldResVersion);
        Assert.Equal(1L, AssetsUpdator.ApkUpdateConfig["version"]);
        if (answer.Contains("vision")) Assert.Equal(9L, AssetsUpdator.ApkUpdateConfig["vision"]);
        errors.Clear();
    }

    [Fact]
    public void A_damaged_package_is_told_and_tried_again()
    {
        File.Delete(Package + "update.json");
        Begin();
        // Waiting for a second error shows that the updater tries again by itself. The same
        // updater then completes once both files are in place.
        Until(() => errorsShown.Count > 1, "the second try", speed: 8);
        Assert.StartsWith("ELoadStreamAssetsVersion", errorsShown[1]);
        Publish(2);
        Packaged(new());
        Until(() => completed > 0, "completion");
        errors.Clear();
    }

    /// <summary>
    /// The number has to stand right after /resource/ and before /files: x7 is no number, and in
    /// the third address /files comes too early. These and a null address give 0.
    /// </summary>
    [Theory]
    [InlineData("http://a/resource/1203/files2.txt", 1203)]
    [InlineData("http://a/resource/x7/files.txt", 0)]
    [InlineData("http://a/files/resource/5", 0)]
    [InlineData(null, 0)]
    public void The_version_stands_in_the_lists_address(string url, int version) => Assert.Equal(version, AssetsUpdator.GetFileVer(url));
}
