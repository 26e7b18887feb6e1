namespace ZAZIzeves.Scripts.Boosts;

/// <summary>While one boost is chosen, the others are locked.</summary>
public class BoostPanel : Component
{
    public BoostButton[] buttons = [];

    public void Selected()
    {
        foreach (BoostButton button in buttons)
            if (!button.selected) button.lockObject.SetActive(true);
    }

    public void UnSelected()
    {
        foreach (BoostButton button in buttons) button.Unlock();
    }
}
