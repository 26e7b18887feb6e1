/*
 * Decides whether the button to the wheel is shown. Check weighs the time of the last turn, which
 * OnSpin stores, and the count of turns kept by BonusSpin against the number of prices. If the
 * server's date is not there yet, Start leaves Check to the event.
 */
using ZAZIzeves.Scripts.Popups;

namespace ZAZIzeves.Scripts.GameGUI.BonusSpin;

/// <summary>Opens the wheel, if one may turn it today.</summary>
public class BonusSpinButton : Component
{
    const string Key = "Spin";

    /// <summary>The wheel's window.</summary>
    public GameObject spin;

    public override void Start()
    {
        if (ServerTime.THIS != null && ServerTime.THIS.dateReceived) Check();
        else ServerTime.OnDateReceived += Check;
    }

    public override void OnDestroy() => ServerTime.OnDateReceived -= Check;

    void Check()
    {
        ServerTime.OnDateReceived -= Check;
        string last = Preferences.GetText(Key);
        bool shown = true;
        if (!ServerTime.IsNever(last))
        {
            int turns = spin.GetComponent<BonusSpin>().spinPrice.Length;
            // Measures 24 hours from the last turn, not calendar days; after that the count
            // restarts at 0.
            bool sameDay = (ServerTime.now - Dates.Read(last, default)).TotalHours < 24;
            if (sameDay) shown = Preferences.GetInt(BonusSpin.SpinsKey) < turns;
            else Preferences.SetInt(BonusSpin.SpinsKey, 0);
        }
        gameObject.SetActive(shown);
    }

    public void OnClick() => PopupManager.Instance.bonusSpin.Show();

    public void OnSpin()
    {
        Preferences.SetText(Key, ServerTime.now.Written());
        Check();
    }
}
