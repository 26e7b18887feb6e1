/// <summary>Gives the label on its object a text of the start.</summary>
public class PackLangText : Component
{
    public string TextKey = "";

    public override void Awake() => PackLangManager.Instance.SetText(gameObject, TextKey);
}
