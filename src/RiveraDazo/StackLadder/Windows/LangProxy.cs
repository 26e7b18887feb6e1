namespace StackLadderEnter;

/// <summary>Keeps a text in the player's language.</summary>
public class LangProxy : Component
{
    /// <summary>Its English wording; empty where that already stands in the label.</summary>
    public string key = "";
    public string langKey;
    public Label txt;
    public float fontSize;
    public object[] objs;

    public override void Awake()
    {
        txt = GetComponent<Label>();
        fontSize = txt.fontSize;
        langKey = key != "" ? key : txt.text;
        Util.SetText(txt, langKey, objs);
        Send.RegisterMsg(SendType.LangChange, OnLangChange);
    }

    public override void OnDestroy() => Send.UnregisterMsg(SendType.LangChange, OnLangChange);

    public void OnLangChange(object[] _) => Util.SetText(txt, key != "" ? key : langKey);
}
