/*
 * Recognises the make of a phone's system by the version property that it sets. The first call of
 * check, getName or getVersion runs Find, which reads the properties in turn through getProp and
 * stops at the first with a value. Name and version stay in sName and sVersion until the host
 * ends. A null sName means that nobody has looked yet.
 */
namespace Utility;

/// <summary>Which make of phone system this is. A desktop is none of them.</summary>
[ScriptSlots]
public static class Rom
{
    public const string TAG = "Rom";
    public const string ROM_MIUI = "MIUI", ROM_EMUI = "EMUI", ROM_FLYME = "FLYME", ROM_OPPO = "OPPO", ROM_SMARTISAN = "SMARTISAN", ROM_VIVO = "VIVO", ROM_QIKU = "QIKU";
    public const string KEY_VERSION_MIUI = "ro.miui.ui.version.name", KEY_VERSION_EMUI = "ro.build.version.emui", KEY_VERSION_OPPO = "ro.build.version.opporom",
        KEY_VERSION_SMARTISAN = "ro.smartisan.version", KEY_VERSION_VIVO = "ro.vivo.os.version";

    /// <summary>
    /// The order counts: if a system has several of these properties, the first one here names it.
    /// </summary>
    static readonly (string key, string name)[] makes =
        [(KEY_VERSION_MIUI, ROM_MIUI), (KEY_VERSION_EMUI, ROM_EMUI), (KEY_VERSION_OPPO, ROM_OPPO), (KEY_VERSION_VIVO, ROM_VIVO), (KEY_VERSION_SMARTISAN, ROM_SMARTISAN)];

    public static string sName, sVersion;

    public static bool check(string rom)
    {
        if (sName is null) Find();
        return sName == rom;
    }

    static void Find()
    {
        // Find runs only while sName is null, so each search adds one handler, which makes the
        // next host search anew.
        Host.ended += static () => sName = sVersion = null;
        foreach ((string key, string name) in makes)
        {
            // Null after a failure or empty for an unknown property: both mean the next make is
            // tried.
            sVersion = getProp(key);
            if (string.IsNullOrEmpty(sVersion)) continue;
            sName = name;
            return;
        }
        // No longer null even though nothing was found, so the search is not repeated with each
        // question.
        sName = "";
    }

    public static bool isMiui() => check(ROM_MIUI);
    public static bool isEmui() => check(ROM_EMUI);
    public static bool isOppo() => check(ROM_OPPO);
    public static bool isVivo() => check(ROM_VIVO);
    public static bool isSmartisan() => check(ROM_SMARTISAN);
    public static bool isFlyme() => check(ROM_FLYME);
    public static bool is360() => check(ROM_QIKU) || check("360");

    public static string getName()
    {
        // Called for the search alone; what it answers is dropped.
        if (sName is null) check("");
        return sName;
    }

    public static string getVersion()
    {
        // After a search without a find this may still return null, because check goes by sName
        // and does not search again.
        if (sVersion is null) check("");
        return sVersion;
    }

    /// <summary>A fact of the phone's system. Null when it cannot be read.</summary>
    public static string getProp(string name)
    {
        PhoneObject reader = null;
        try
        {
            // Runs the phone's getprop command as a process of its own, which is slow enough to be
            // worth remembering the result.
            PhoneObject process = new PhoneClass("java.lang.Runtime").CallStatic<PhoneObject>("getRuntime").Call<PhoneObject>("exec", "getprop " + name);
            reader = new PhoneObject("java.io.BufferedReader", new PhoneObject("java.io.InputStreamReader", process.Call<PhoneObject>("getInputStream")), 1024);
            // One property is one line, so the first line is the whole answer.
            return reader.Call<string>("readLine");
        }
        catch (Exception e)
        {
            Log("Unable to read prop " + name + e);
            return null;
        }
        finally
        {
            // The reader is null when the process could not be started. Closing has its own try,
            // so a failure here neither escapes nor replaces the result.
            try { reader?.Call("close"); }
            catch (Exception e) { Log(e.ToString()); }
        }
    }

    /// <summary>Hears what went wrong in here. Scripts put their own function in its place.</summary>
    public static void Log(string text) { }
}
