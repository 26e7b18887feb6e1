namespace PimzoParkingMaster;

/// <summary>The title of the game where it runs by itself.</summary>
public class Menu : Component
{
    public GameObject title, tapToStart;

    public void Next() => Scenes.Load(Scenes.active.number + 1);
    public void PrivacyPolicy() { }
}
