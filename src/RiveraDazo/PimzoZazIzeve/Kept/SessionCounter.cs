namespace ZAZIzeves.Scripts;

/// <summary>Counts how often the game was opened. It stands before all that give first values.</summary>
public class SessionCounter : Component
{
    public const string Key = "SessionCounter";

    public override void Awake()
    {
        Preferences.SetInt(Key, Preferences.GetInt(Key) + 1);
        Preferences.Save();
    }
}
