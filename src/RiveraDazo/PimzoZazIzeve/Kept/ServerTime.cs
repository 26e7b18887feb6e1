/*
 * Asks a server for the time once at each enabling, then carries it forward by the frame time.
 * LifeTimer waits for dateReceived before it counts the time away.
 */
using System.Collections;
using System.Globalization;

namespace ZAZIzeves.Scripts;

/// <summary>A clock that the player cannot turn: it asks a server.</summary>
public class ServerTime : Component
{
    const string Path = "/gettime.php";

    public static ServerTime THIS;
    public static event Action OnDateReceived;

    public DateTime serverTime;
    public bool dateReceived;

    /// <summary>A fixed date for the authoring editor.</summary>
    public string TestDate = "";

    /// <summary>The clock's time, or the device's before it has one.</summary>
    public static DateTime now => THIS != null && THIS.dateReceived ? THIS.serverTime : Clock.localNow;

    /// <summary>
    /// Covers both a missing date and the default one in its written form.
    /// </summary>
    public static bool IsNever(string date) => date == "" || date == default(DateTime).Written();

    public override void Awake()
    {
        // The first instance stays; a later one destroys itself.
        if (THIS == null) THIS = this;
        else if (THIS != this) Destroy(gameObject);
    }

    public override void OnEnable() => GetServerTime();

    public void GetServerTime() => StartTask(Ask());

    IEnumerator Ask()
    {
        string text = "", server = Settings.Get("time_server");
        if (!string.IsNullOrEmpty(server))
        {
            using WebRequest request = WebRequest.Get(server + Path);
            yield return request.Send();
            if (!request.isNetworkError && !request.isHttpError) text = request.text.Trim();
        }
        // Without a readable answer the device's time is taken, and the date still counts as
        // received, so nobody waits forever.
        serverTime = DateTime.TryParse(text, CultureInfo.InvariantCulture, DateTimeStyles.None, out DateTime told) ? told : Clock.localNow;
        // Set after serverTime, because from here on now returns that value.
        dateReceived = true;
        OnDateReceived?.Invoke();
    }

    public override void Update() => serverTime = serverTime.AddSeconds(Clock.deltaTime);
}
