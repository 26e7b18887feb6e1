namespace Ostrel.Sdk;

/// <summary>The client itself, as the phone's code sees it: its window, its package and a few services.</summary>
[PhoneClass("com.ostrel.GameActivity")]
public sealed partial class GameActivity
{
    public readonly Player player = new();

    public void QuitGame() => Dispatcher.Post(Application.Quit);

    /// <summary>Ends the client and starts it anew.</summary>
    public void reboot() => Dispatcher.Post(Restart.Run);

    public string getCountryZipCode() => Languages.systemRegion;
    public string getLocalLanguage() => Languages.systemCode;

    /// <summary>Like "GMT+08:00".</summary>
    public string getTimezoneStr()
    {
        TimeSpan offset = TimeZoneInfo.Local.GetUtcOffset(Clock.utcNow);
        return "GMT" + (offset < TimeSpan.Zero ? "-" : "+") + offset.ToString(@"hh\:mm");
    }

    public void toastMessage(string text) => Dispatcher.Post(() => Toast.Show(text));

    /// <summary>Runs it on the main thread, in a later frame.</summary>
    public void runOnUiThread(PhoneCallback runnable) => Phone.Answer(runnable, "run", onMain: true);

    /// <summary>A desktop has no settings page for one program.</summary>
    public static void gotoAppSetting(string packageName) { }

    /// <summary>Nothing that was downloaded is run: a desktop client is updated by its own installer.</summary>
    public static void installApk(string path) => Log.Warning("This client does not install packages; '" + path + "' stays where it is");
}
