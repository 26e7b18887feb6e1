/*
 * Checks what UrlManager reads from the game's configuration file and from the server's answers.
 * Each test gets its own temporary install folder, in which a theory case may place a
 * configuration before OnInitUrl reads it. The server's answers are passed in directly as JSON,
 * without a network.
 */
using System.IO;
using System.Text.Json.Nodes;
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Manager;

namespace YebCore.Tests.Manager;

public class UrlManagerTests : EngineTest
{
    readonly string config;

    public UrlManagerTests() : base(new HostOptions { installFolder = Directory.CreateTempSubdirectory("urls-").FullName })
    {
        Directory.CreateDirectory(Folders.package);
        config = Folders.package + "/gameconfig.json";
    }

    public override void Dispose()
    {
        // Read before the base class ends the host and deleted after it, so that the path is still
        // known and the folder no longer in use.
        string folder = Folders.install;
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Theory]
    [InlineData(null, true, false)]
    [InlineData("25-5-101-1-1", false, true)]
    [InlineData("25-5", true, false)]
    public void The_channel_stands_in_the_game_s_key(string key, bool isNosdk, bool isVivo)
    {
        // With a null key no file is written, which covers the defaults. The key "25-5" has too
        // few parts to name a channel and counts as no SDK.
        if (key is not null) File.WriteAllText(config, $$"""{"gameKey": "{{key}}", "checkUpdate": true}""");
        UrlManager urls = UrlManager.Instance;
        urls.OnInitUrl();
        Assert.Equal((isNosdk, isVivo, key is not null, "0"), (urls.IsNosdk(), urls.IsVivo(), urls.IsCheckUpdate(), urls.GetSource()));
    }

    [Fact]
    public void The_server_s_answers_add_up()
    {
        UrlManager urls = UrlManager.Instance;
        void Answer(string json) => urls.ParseServerJson((JsonObject)JsonNode.Parse(json));
        Assert.Equal("", urls.GetUpdateUrl(false));
        // A number in place of an address must neither throw nor keep the force address beside it
        // from being taken. The second answer lacks that address, and the first one's must remain.
        Answer("""{"update_url": 5, "force_update_url": "https://a.example"}""");
        Answer("""{"update_url": "https://b.example"}""");
        Assert.Equal(("https://b.example", "", "https://a.example"), (urls.GetUpdateUrl(false), urls.GetUpdateUrl(true), urls.GetForceUpdateUrl()));
    }
}
