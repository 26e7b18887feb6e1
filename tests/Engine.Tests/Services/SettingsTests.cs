/*
 * Checks that a settings file with a byte order mark still parses, using a temporary install
 * folder that Dispose removes.
 */
using System.IO;
using System.Text;
using Engine.Testing;

namespace Engine.Tests;

public sealed class SettingsTests() : EngineTest(new HostOptions { installFolder = Directory.CreateTempSubdirectory("settings-").FullName })
{
    [Fact]
    public void A_mark_that_an_editor_put_before_the_file_does_no_harm()
    {
        // Encoding.UTF8 makes WriteAllText put the bytes EF BB BF before the opening brace.
        File.WriteAllText(Folders.install + "/settings.json", """{"server": "one.example", "port": 80}""", Encoding.UTF8);
        Assert.Equal(("one.example", "80"), (Settings.Need("server"), Settings.Need("port")));
    }

    public override void Dispose()
    {
        string folder = Folders.install;
        base.Dispose();
        Directory.Delete(folder, true);
    }
}
