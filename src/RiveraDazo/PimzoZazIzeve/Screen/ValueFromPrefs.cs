namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Writes a kept number behind some words.</summary>
public class ValueFromPrefs : Component
{
    public string playerPrefKey = "", extraText = "";

    public override void Start() => GetComponent<Label>().text = extraText + Preferences.GetInt(playerPrefKey, 1);
}
