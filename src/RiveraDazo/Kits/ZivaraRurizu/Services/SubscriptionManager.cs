/*
 * Keeps a count of subscribers and derives the busy flag from it, so callers only change
 * subsCount, as in subsCount++.
 */
namespace ZivaraRurizuMiniGame;

/// <summary>Busy while anybody is subscribed.</summary>
public class SubscriptionManager
{
    string name = "";
    bool debug, _isBusy;
    int _subsCount;

    public bool isBusy => _isBusy;

    public int subsCount
    {
        get => _subsCount;
        set
        {
            _subsCount = value;
            _isBusy = value != 0;
            // Logged after both fields are set, so it shows the new state: red when busy, green
            // when idle.
            if (debug) Log.Info(name.Color(Color.cyan) + " | " + _isBusy.ToString().Color(_isBusy ? Color.red : Color.green) + " | " + value.ToString().Color(_isBusy ? Color.red : Color.green));
        }
    }

    public void DebugMode(bool isOn, string name) => (debug, this.name) = (isOn, name);
}
