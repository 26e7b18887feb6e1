using System.Collections;
using TinyStaticData;

/// <summary>Shows a text of the game's table as soon as that is there.</summary>
public class TinyLocalizationText : Component
{
    public int id;
    public Label sceneUiText;
    public RichLabel tmpText;

    public override void Awake()
    {
        // Every rich label is a label too.
        tmpText = GetComponent<RichLabel>();
        if (tmpText == null) sceneUiText = GetComponent<Label>();
    }

    // Goes on while the object is off: a panel may be hidden until the texts are there.
    public override void Start() => Tasks.Run(Show(), this);

    IEnumerator Show()
    {
        while (!TinyLang.LangCompleted) yield return null;
        if (sceneUiText != null) sceneUiText.text = TinyLang.Get(id);
        if (tmpText != null) tmpText.text = TinyLang.Get(id);
    }
}
