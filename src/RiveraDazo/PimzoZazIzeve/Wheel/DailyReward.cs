using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Coins for coming back, more each day of the week.</summary>
public class DailyReward : Popup
{
    const string Day = "LatestDay", Date = "DateReward";

    public DayReward[] days = [];
    public Label description;

    /// <summary>The slot of today.</summary>
    public int currentDay;

    public override void OnEnable()
    {
        if (ServerTime.THIS != null && ServerTime.THIS.dateReceived) CheckDays();
        else ServerTime.OnDateReceived += CheckDays;
        Tell();
    }

    public override void OnDisable() => ServerTime.OnDateReceived -= CheckDays;

    void Tell() => description.text = "You got " + days[currentDay].coins + " coins";

    public void CheckDays()
    {
        int latest = Preferences.GetInt(Day, -1);
        DateTime now = ServerTime.now, last = Dates.Read(Preferences.GetText(Date), now);
        // Weeks begin on Sunday; a new one starts the row anew.
        if (now.Date.AddDays(-(int)now.DayOfWeek) > last.Date || latest == 6) latest = -1;
        currentDay = latest + 1;
        for (int i = 0; i < days.Length; i++) days[i].Show(i - currentDay);
    }

    /// <summary>Takes the coins of today.</summary>
    public void Collect()
    {
        Preferences.SetInt(Day, currentDay);
        Preferences.SetText(Date, ServerTime.now.Written());
        Preferences.Save();
        game.coins.IncrementValue(days[currentDay].coins);
        Tell();
        Hide();
    }
}
