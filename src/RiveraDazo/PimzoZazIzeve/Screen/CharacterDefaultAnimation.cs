namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>With what a figure begins, perhaps a little later than others.</summary>
public class CharacterDefaultAnimation : Component
{
    public string triggerName = "";
    public float delay;

    public override void Awake()
    {
        if (delay > 0) CallLater(nameof(Begin), delay);
        else Begin();
    }

    void Begin()
    {
        if (triggerName != "") GetComponent<Animator>().SetTrigger(triggerName);
    }
}
