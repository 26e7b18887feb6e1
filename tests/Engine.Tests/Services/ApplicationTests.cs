/*
 * Checks what the engine tells a game about its surroundings: pause and focus, low memory, opened
 * addresses, languages, the device, pings and file addresses. Tests that need frames drive the
 * host of EngineTest, either by stepping it or by running it until a condition holds. Where a
 * failure is provoked on purpose, Expect names a part of the message it should leave.
 */
using System.IO;
using System.Reflection;
using Engine.Testing;

namespace Engine.Tests;

public class ApplicationTests : EngineTest
{
    class Listener : Component
    {
        public readonly List<string> heard = new();
        public override void OnApplicationPause(bool paused) => heard.Add("pause " + paused);
        public override void OnApplicationFocus(bool focused) => heard.Add("focus " + focused);
    }

    [Fact]
    public void Minimising_and_coming_back_are_told_in_one_order_however_the_system_tells_them()
    {
        Listener listener = new GameObject().AddComponent<Listener>();
        // All events go in before the single step, so they are handled together in one frame.
        void Tell(params InputEvent.Kind[] kinds)
        {
            foreach (InputEvent.Kind kind in kinds) Input.Inject(new InputEvent(kind));
            host.Step();
        }
        Tell(InputEvent.Kind.FocusLost, InputEvent.Kind.Minimized);
        Tell(InputEvent.Kind.Restored, InputEvent.Kind.FocusGained);
        // Pause comes first on the way out and last on the way back, although the system reported
        // the loss of focus before the minimising.
        Assert.Equal(["pause True", "focus False", "focus True", "pause False"], listener.heard);

        listener.heard.Clear();
        Tell(InputEvent.Kind.FocusLost);
        Tell(InputEvent.Kind.FocusGained);
        Assert.Equal(["focus False", "focus True"], listener.heard);
    }

    [Fact]
    public void Low_memory_can_be_raised_by_name()
    {
        int raised = 0;
        Application.lowMemory += () => raised++;
        // The method is not public and is found by its text name, so renaming it breaks this test
        // and not the build.
        typeof(Application).GetMethod("CallLowMemory", BindingFlags.Static | BindingFlags.NonPublic).Invoke(null, null);
        Assert.Equal(1, raised);
    }

    [Fact]
    public void Only_web_and_mail_addresses_open()
    {
        Assert.True(Application.OpenAddress("https://example.org/a b"));
        // The space is escaped on the way: "a b" is opened as "a%20b".
        Assert.Equal("https://example.org/a%20b", Application.openedAddress);
        Assert.True(Application.OpenAddress("mailto:help@example.org"));
        foreach (string refused in new[] { "file:///etc/passwd", "/bin/sh", "javascript:x" })
        {
            Assert.False(Application.OpenAddress(refused));
            Expect("Only http, https and mailto");
        }
    }

    /// <summary>
    /// Both "-" and "_" separate language and region, and a code without a table entry gives
    /// Unknown, 42.
    /// </summary>
    [Theory]
    [InlineData("zh-CN", Language.ChineseSimplified, 40)]
    [InlineData("zh_TW", Language.ChineseTraditional, 41)]
    [InlineData("en-GB", Language.English, 10)]
    [InlineData("vi", Language.Vietnamese, 39)]
    [InlineData("tlh", Language.Unknown, 42)]
    public void Languages_have_the_numbers_of_the_tables(string code, Language language, int number) =>
        Assert.Equal((language, number), (Languages.Of(code), (int)Languages.Of(code)));

    [Fact]
    public void The_machine_answers_and_memory_can_be_set()
    {
        Assert.True(Device.totalMemory > 0 && Device.availableMemory > 0 && Device.processorCount > 0);
        Assert.InRange(Device.batteryLevel, -1, 1);
        Assert.DoesNotContain("Android", Device.operatingSystem);
        Assert.Equal(32, Device.id.Length);
        // The file holds the 32 characters and nothing else, not even a line end.
        Assert.Equal(Device.id, File.ReadAllText(Folders.persistent + "/device.id"));
        Device.totalMemory = 2000;
        Assert.Equal(2000, Device.totalMemory);
    }

    [Fact]
    public void An_installation_that_cannot_write_its_number_has_one_all_the_same()
    {
        // A folder in the place of the temporary file makes writing it fail; the id must still
        // have its full length.
        Directory.CreateDirectory(Folders.persistent + "/device.id.new");
        Assert.Equal(32, Device.id.Length);
        Expect("device.id.new");
    }

    [Fact]
    public void An_address_that_does_not_exist_pings_negative()
    {
        // The top-level name .invalid is reserved and never resolves, so the failure does not
        // depend on the network.
        var ping = new Ping("nowhere.invalid");
        Assert.True(host.RunReal(() => ping.isDone));
        Assert.True(ping.time < 0);
    }

    /// <summary>
    /// The scheme is matched without regard to case, surplus slashes collapse, %20 is decoded, and
    /// a drive letter loses the slash before it.
    /// </summary>
    [Theory]
    [InlineData("/data/x", "/data/x")]
    [InlineData("file:///data/x", "/data/x")]
    [InlineData("FILE:////data/a%20b", "/data/a b")]
    [InlineData("file:///C:/data/x", "C:/data/x")]
    public void File_addresses_lead_to_paths(string address, string path) => Assert.Equal(path, Folders.PathOf(address));
}
