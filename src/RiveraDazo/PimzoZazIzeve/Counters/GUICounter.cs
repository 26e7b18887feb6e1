using ZAZIzeves.Scripts.Assets;

namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>A number of the interface, never below 0.</summary>
public class GUICounter : Component
{
    public int value;

    /// <summary>The preference that keeps it; empty for none.</summary>
    public string saveName = "";

    /// <summary>The field of the game settings with its first value; empty for none.</summary>
    public string defaultField = "";
    public Label guiObject;
    public event ChangeValue OnChangeValue;

    public delegate void ChangeValue(int value);

    public override void Awake()
    {
        if (guiObject == null) guiObject = GetComponent<Label>();
        if (saveName != "")
        {
            value = Preferences.GetInt(saveName);
            UpdateGUI();
        }
        if (defaultField != "" && Preferences.GetInt(SessionCounter.Key) <= 1) RestoreDefault();
    }

    public void SetValue(int value)
    {
        this.value = Math.Max(value, 0);
        if (saveName != "")
        {
            Preferences.SetInt(saveName, this.value);
            Preferences.Save();
        }
        UpdateGUI();
    }

    public void IncrementValue(int value) => SetValue(this.value + value);
    public void DecrementValue(int value) => SetValue(this.value - value);
    public int GetValue() => value;
    public void RestoreDefault() => SetValue(ResourceAssets.Instance.gameSettings.GetAttribute<int>(defaultField));

    public void UpdateGUI()
    {
        OnChangeValue?.Invoke(value);
        if (guiObject != null) guiObject.text = value.ToString();
    }
}
