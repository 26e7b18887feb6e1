namespace Ostrel.Sdk;

/// <summary>The phone's player: it shows the client's picture and publishes the activity.</summary>
[PhoneClass(Phone.PlayerClass)]
public sealed class Player
{
    public static GameActivity currentActivity = new();

    /// <summary>The line in which a phone shows what is typed. A desktop types into the field itself. (The name is fixed.)</summary>
    public object b;

    public View getView() => new();
}
