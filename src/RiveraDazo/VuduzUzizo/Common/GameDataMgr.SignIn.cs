using vuskVuduzUzizo.Scripts.UI;

namespace vuskVuduzUzizo.Scripts.Common;

/// <summary>When the calendar of daily prizes shows itself.</summary>
public partial class GameDataMgr
{
    /// <summary>Stored with the next change.</summary>
    public void SaveDateTime()
    {
        Preferences.SetInt("signInYear", dateTime.Year);
        Preferences.SetInt("signInMonth", dateTime.Month);
        Preferences.SetInt("signInDay", dateTime.Day);
        Preferences.SetInt("signInHour", dateTime.Hour);
        Preferences.SetInt("signInMinute", dateTime.Minute);
        Preferences.SetInt("signInsecond", dateTime.Second);
    }

    /// <summary>The first way home leads there.</summary>
    public void SignTipEvent()
    {
        if (SignTip == 0) ShowSignIn();
    }

    /// <summary>Once a day the way home leads there.</summary>
    public void SignTipFirstOpenEvent()
    {
        DateTime today = Clock.utcNow.ToLocalTime();
        // Nothing stored is no day, not today: a new player's first way home leads there, too.
        int year = Preferences.GetInt("LoginYear"), day = Preferences.GetInt("LoginDay");
        if (year < today.Year || (year == today.Year && day < today.DayOfYear)) ShowSignIn();
    }

    /// <summary>Each of the two counts for the other as well, or the calendar would come twice.</summary>
    void ShowSignIn()
    {
        DateTime today = Clock.utcNow.ToLocalTime();
        Preferences.SetInt("LoginYear", today.Year);
        Preferences.SetInt("LoginDay", today.DayOfYear);
        SignTip = 1;
        UIManager.Instance.Hide(UIDefine.MainPanel);
        UIManager.Instance.OpenSafeImmediately<SignInPanel>(UIDefine.SignInPanel, UILayer.mid, null);
    }

    /// <returns>True the first time, on level 1.</returns>
    public bool FirstEvent()
    {
        if (FIRST != 0 || LevelIndex != 1) return false;
        FIRST = 1;
        return true;
    }
}
