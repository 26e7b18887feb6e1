namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Does one thing when its toggle goes on, and another when it goes off.</summary>
public class SwitchButton : Component
{
    public bool sw;
    public BoundEvent switchOn = new(), switchOff = new();

    public override void Start() => GetComponent<Toggle>().onValueChanged.AddListener(on =>
    {
        sw = on;
        (on ? switchOn : switchOff).Invoke();
    });
}
