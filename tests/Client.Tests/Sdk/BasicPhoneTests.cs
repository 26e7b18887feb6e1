/*
 * Calls a simulated Android phone by Java class and method names, as a game would, and checks the
 * answers on a desktop. Construction makes a temporary install folder, writes the settings file,
 * registers the phone classes and fetches the current activity, from which most tests start. Work
 * handed to the phone, such as runnables and toasts, takes effect when the host steps, so the
 * tests check before and after a step.
 */
using System.Diagnostics;
using System.IO;
using Engine.Testing;

namespace Ostrel.Sdk.Tests;

public class BasicPhoneTests : EngineTest
{
    readonly PhoneObject activity;

    public BasicPhoneTests() : base(new HostOptions { installFolder = Directory.CreateTempSubdirectory("ostrel-").FullName })
    {
        // The file is written before the classes are registered, so its values are there at the
        // first question.
        File.WriteAllText("settings.json", """{"package": "com.sample.game", "channel": 12, "ro.miui.ui.version.name": "V11"}""");
        BasicPhone.Register();
        activity = new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity");
    }

    public override void Dispose()
    {
        // The folder's path is fetched while the host is alive, and the folder is deleted only
        // after the host has let go of it.
        string folder = Folders.install;
        base.Dispose();
        Directory.Delete(folder, true);
    }

    [Fact]
    public void The_activity_tells_about_system_window_and_package()
    {
        // The country may be unknown, so an empty text passes too.
        Assert.Matches("^([A-Z]{2})?$", activity.Call<string>("getCountryZipCode"));
        Assert.Matches(@"^GMT[+-]\d\d:\d\d$", activity.Call<string>("getTimezoneStr"));
        Assert.Matches("^[a-z]+(-[A-Z]+)?$", activity.Call<string>("getLocalLanguage"));
        Assert.Equal("com.sample.game", activity.Call<string>("getPackageName"));
        Assert.Equal(0, activity.Call<PhoneObject>("getPackageManager").Call<PhoneObject>("getInstalledPackages", 0).Call<int>("size"));

        var visible = new PhoneObject("android.graphics.Rect");
        activity.Get<PhoneObject>("player").Call<PhoneObject>("getView").Call("getWindowVisibleDisplayFrame", visible);
        Assert.Equal(Screen.height, visible.Call<int>("height"));
        activity.Call<PhoneObject>("getWindow").Call("setFlags", 1024, 1024);
    }

    [Fact]
    public void Values_come_from_the_settings_file_or_are_the_default()
    {
        using var values = new PhoneClass("com.korvath.common.util.MetaUtils");
        Assert.Equal(12, values.CallStatic<int>("getInt", "channel", 3));
        // The package entry exists but is text, so asking for a number gives the default 3.
        Assert.Equal(3, values.CallStatic<int>("getInt", "package", 3));
        Assert.Equal("x", values.CallStatic<string>("getString", "other", "x"));
    }

    [Fact]
    public void System_facts_are_read_from_a_table_and_no_command_runs()
    {
        PhoneObject shell = new PhoneClass("java.lang.Runtime").CallStatic<PhoneObject>("getRuntime");
        // The getprop command is answered with the entry of that name in the settings file, here
        // V11. Another command, like the one at the end, throws.
        PhoneObject stream = shell.Call<PhoneObject>("exec", "getprop ro.miui.ui.version.name").Call<PhoneObject>("getInputStream");
        var reader = new PhoneObject("java.io.BufferedReader", new PhoneObject("java.io.InputStreamReader", stream), 1024);
        Assert.Equal("V11", reader.Call<string>("readLine"));
        reader.Call("close");
        // Closing a second time must do no harm.
        reader.Call("close");
        Assert.Throws<PhoneException>(() => shell.Call("exec", "rm -r /"));
    }

    [Fact]
    public void It_vibrates_for_milliseconds_of_either_width()
    {
        var vibrator = new PhoneObject("com.ostrel.VibratorTool");
        // Java tells int from long by signature, so both widths are called. A length of 0 leaves
        // no record, and 60 milliseconds are recorded as 0.06 seconds.
        vibrator.Call("setVibrator", activity, 60);
        vibrator.Call("setVibrator", activity, 90L);
        vibrator.Call("setVibrator", activity, 0L);
        Assert.Equal([0.06f, 0.09f], Haptics.record.Select(call => call.duration));
    }

    [Fact]
    public void Clipboard_toast_and_runnables_work()
    {
        var tools = new PhoneObject("com.korvath.androidtools.AndroidUtils");
        tools.Call("copyTextToClipboard", activity, "code 7");
        Assert.Equal("code 7", tools.Call<string>("getTextFromClipboard"));

        bool ran = false;
        activity.Call("runOnUiThread", new PhoneRunnable(() => ran = true));
        // The runnable is only queued, even when the call comes from the main thread, and runs in
        // the next step.
        Assert.False(ran);
        activity.Call("toastMessage", "hello");
        host.Step();
        Assert.True(ran);
        Assert.Equal("hello", FindObject<Toast>().text);
        host.StepSeconds(2.1);
        // The toast object stays after its time is up; only its text is emptied.
        Assert.Equal("", FindObject<Toast>().text);
    }

    [Fact]
    public void Rebooting_starts_this_program_again_when_the_client_has_ended()
    {
        ProcessStartInfo started = null;
        var before = Restart.start;
        // The replacement notes what would be started, so no second process runs during the test.
        // The real starter is put back before the last assertion, which might throw.
        Restart.start = next => { started = next; return null; };
        activity.Call("reboot");
        host.Step();
        // A step is not enough: the new process may start only once the host has been disposed.
        Assert.Null(started);
        host.Dispose();
        Restart.start = before;
        Assert.Equal(System.Environment.ProcessPath, started.FileName);
    }
}
