namespace DovoriDozezoriEnter;

/// <summary>A label that hears when the language changes.</summary>
public class LocalizationText : Label
{
    string keyStr;

    public override void OnEnable()
    {
        if (EventManager.instance != null) EventManager.instance.AddEvent(EventKey.EventLanguageChange, new EventManager.CallBack(RefreshText));
        base.OnEnable();
    }

    public override void OnDisable()
    {
        if (EventManager.instance != null) EventManager.instance.DelEvent(EventKey.EventLanguageChange, new EventManager.CallBack(RefreshText));
        base.OnDisable();
    }

    public void SetText(string str) => keyStr = str;
    public void RefreshText() { }
}
