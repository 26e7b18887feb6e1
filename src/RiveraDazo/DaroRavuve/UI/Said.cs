namespace vuskDaroRavuve.Scripts.UI;

/// <summary>One of the game's texts, on the label beside it, in the player's language.</summary>
public class Said : Component
{
    public string english = "";

    public override void Awake() => GetComponent<Label>().text = ZevaDevaraRizid.Instance.Say(english);
}
