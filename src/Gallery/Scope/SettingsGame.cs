/*
 * Acts as a guest that spoils settings and leaves callbacks pending. Start changes the settings
 * through Other, Update starts new work of several kinds in each frame, and OnDestroy changes
 * settings once more. Work that completes adds its name to fired, which BorrowedSettings clears
 * and counts. Settings turns the current values into comparable texts.
 */
using System.Collections;
using System.Globalization;
using System.Reflection;
using System.Threading.Tasks;

namespace Gallery;

/// <summary>The worst guest there can be: changes every setting, switches the client's light off, and leaves work behind.</summary>
public sealed class SettingsGame : Component
{
    public GameObject light;

    /// <summary>What of its work came in spite of its end.</summary>
    public static readonly List<string> fired = new();

    /// <summary>
    /// In the order of PlayScope.settings, so two readings can be compared index by index.
    /// </summary>
    public static string[] Settings() => PlayScope.settings.Select(s => Text(s.get())).ToArray();

    /// <summary>
    /// Arrays become lists such as "1,2.5". The invariant culture matters because the guest changes
    /// the current one, which could make equal numbers read differently.
    /// </summary>
    static string Text(object value) => value is Array a ? string.Join(",", a.Cast<object>().Select(Text)) : Convert.ToString(value, CultureInfo.InvariantCulture);

    public override void Start()
    {
        foreach (PlayScope.Kept setting in PlayScope.settings) setting.set(Other(setting.get()));
        light.SetActive(false);
        StartTask(Later("a task of the root"));
    }

    public override void Update()
    {
        // Started without this component as owner, unlike the task in Start, so it tests another
        // way for work to outlive the guest.
        Tasks.Run(Later("a free task"));
        Tweens.Later(1, () => fired.Add("a tween"));
        CallLater(nameof(Ring), 1);
        Dispatcher.Post(() => fired.Add("a posted action"));
        Bundles.FreeUnused().completed += _ => fired.Add("a load");
        _ = Await();
    }

    static async Task Await()
    {
        await Task.Yield();
        fired.Add("an awaiting method");
    }

    void Ring() => fired.Add("a delayed call");

    public static IEnumerator Later(string what)
    {
        yield return Wait.Seconds(2);
        fired.Add(what);
    }

    /// <summary>
    /// Changes made while the game is closing, which must be undone as well if the later comparison
    /// is to find no difference.
    /// </summary>
    public override void OnDestroy()
    {
        Clock.timeScale = 9;
        Log.enabled = false;
        Input.multiTouchEnabled = false;
        Application.verticalSync = 3;
        Screen.SetResolution(10, 10);
        CultureInfo.CurrentCulture = CultureInfo.GetCultureInfo("en-US");
        light.SetActive(false);
    }

    /// <summary>Another value of any kind a setting may have: numbers, switches, records and tables of these.</summary>
    static object Other(object value)
    {
        switch (value)
        {
            // Null and engine objects stay as they are, so such settings are not put to the test.
            case null or EngineObject: return value;
            case bool b: return !b;
            case string s: return s + "x";
            case CultureInfo: return CultureInfo.GetCultureInfo("en-US");
            // An enum with one value has no other, so it comes back unchanged. This case must
            // stand before IConvertible, which enums also implement.
            case Enum e: return Enum.GetValues(e.GetType()).Cast<object>().FirstOrDefault(other => !other.Equals(e), e);
            case Array { Length: > 0 } a:
                // Works on a clone, because writing into the array itself would change the saved
                // value too.
                a = (Array)a.Clone();
                a.SetValue(Other(a.GetValue(0)), 0);
                return a;
            // Adds one by way of double and converts back to the same type: 0.5f becomes 1.5f.
            case IConvertible: return Convert.ChangeType(Convert.ToDouble(value) + 1, value.GetType());
        }
        FieldInfo field = value.GetType().GetFields(BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic).FirstOrDefault();
        if (field is null || !field.FieldType.IsPrimitive) return value;
        // Copies the record before changing its first field, so the value passed in stays intact:
        // X = 1, Y = 2 becomes X = 2, Y = 2. MemberwiseClone is protected, hence the reflection.
        object copy = typeof(object).GetMethod(nameof(MemberwiseClone), BindingFlags.Instance | BindingFlags.NonPublic).Invoke(value, null);
        field.SetValue(copy, Other(field.GetValue(copy)));
        return copy;
    }
}
