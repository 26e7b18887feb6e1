/*
 * Counts RestLifeTimer down and adds a life through InitScript each time it runs out. Start passes
 * the time since the stored date in one step, Update the time of each frame, and Keep stores timer
 * and date for the next Start.
 */
using System.Globalization;

namespace DadorevUvurazEnter;

/// <summary>Lives come back with time, also while nobody plays. It shows how long the next one takes.</summary>
public class LIFESAddCounter : Component
{
    Label label;

    static InitScript lives => InitScript.Instance;
    /// <summary>
    /// The defaults of 0 hours, 15 minutes and 60 seconds make 960 seconds.
    /// </summary>
    static float perLife => lives.TotalTimeForRestLifeHours * 3600 + lives.TotalTimeForRestLifeMin * 60 + lives.TotalTimeForRestLifeSec;

    public override void Start()
    {
        label = GetComponent<Label>();
        // A missing or unreadable date passes no time, and a clock that was set back counts as 0.
        if (DateTime.TryParse(InitScript.DateOfExit, CultureInfo.InvariantCulture, DateTimeStyles.RoundtripKind, out DateTime left)) Pass((float)Math.Max(0, (Clock.utcNow - left).TotalSeconds));
    }

    public override void Update()
    {
        Pass(Clock.deltaTime);
        label.text = lives.GetLife() >= InitScript.CapOfLife ? "" : TimeText(InitScript.RestLifeTimer);
    }

    public static string TimeText(float seconds)
    {
        int all = (int)seconds;
        // 3725 seconds give "01:02:05", 125 give "02:05".
        return all >= 3600 ? string.Format("{0:00}:{1:00}:{2:00}", all / 3600, all / 60 % 60, all % 60) : string.Format("{0:00}:{1:00}", all / 60, all % 60);
    }

    static void Pass(float seconds)
    {
        if (lives.GetLife() >= InitScript.CapOfLife) return;
        if (InitScript.RestLifeTimer <= 0) InitScript.RestLifeTimer = perLife;
        InitScript.RestLifeTimer -= seconds;
        // Long absences can give several lives: with 2 lives, 100 seconds on the timer and 2000
        // passed, -1900 becomes -940 and then 20, which leaves 4 lives.
        while (InitScript.RestLifeTimer <= 0 && lives.GetLife() < InitScript.CapOfLife)
        {
            lives.AddLife(1);
            InitScript.RestLifeTimer += perLife;
        }
    }

    public override void OnDisable() => Keep();
    public override void OnApplicationPause(bool paused) { if (paused) Keep(); }

    static void Keep()
    {
        // Date and timer are stored together, since Start takes the time since the one off the
        // other.
        InitScript.DateOfExit = Clock.utcNow.ToString("O", CultureInfo.InvariantCulture);
        Preferences.SetFloat("RestLifeTimer", InitScript.RestLifeTimer);
        Preferences.SetText("DateOfExit", InitScript.DateOfExit);
    }
}
