namespace Engine;

/// <summary>Lets at most one of its toggles be on.</summary>
public class ToggleGroup : Component
{
    /// <summary>Whether the player may switch the last one off.</summary>
    public bool allowNone;

    readonly List<Toggle> members = new();
    bool clearing;

    /// <summary>The enabled toggles that belong to it.</summary>
    public IReadOnlyList<Toggle> toggles => members;

    /// <summary>The one that is on, or null.</summary>
    public Toggle active => members.Find(static t => t.isOn);

    internal void Add(Toggle toggle) { if (!members.Contains(toggle)) members.Add(toggle); }
    internal void Remove(Toggle toggle) => members.Remove(toggle);

    internal bool MayAllBeOff(Toggle last) => allowNone || clearing || members.Exists(t => t != last && t.isOn);

    internal void SwitchOffOthers(Toggle on, bool tell)
    {
        foreach (Toggle toggle in members.ToArray())
        {
            if (toggle == on || !toggle.isOn) continue;
            if (tell) toggle.isOn = false;
            else toggle.SetSilently(false);
        }
    }

    /// <summary>Switches all off, whether the player may do so or not.</summary>
    public void SetAllOff(bool tell = true)
    {
        clearing = true;
        SwitchOffOthers(null, tell);
        clearing = false;
    }

    // Toggles that come later may be the one that is on, so the first frame has to pass.
    public override void Start()
    {
        if (!allowNone && members.Count > 0 && active == null) members[0].isOn = true;
    }
}
