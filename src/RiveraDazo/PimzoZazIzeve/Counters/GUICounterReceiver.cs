namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Shows a counter's value on the label beside it.</summary>
public class GUICounterReceiver : Component
{
    /// <summary>The class of the counter.</summary>
    public string nameGUICounter = "";

    public override void OnEnable()
    {
        GUICounter counter = FindObjects<GUICounter>().Single(one => one.GetType().Name == nameGUICounter);
        counter.guiObject = GetComponent<Label>();
        counter.guiObject.text = counter.value.ToString();
    }
}
