namespace Ostrel.Sdk;

/// <summary>The phone's player: it shows the client's picture and publishes the activity.</summary>
[PhoneClass(Phone.PlayerClass)]
public sealed class Player
{
    public static GameActivity currentActivity = new();

    public View getView() => new();
}
