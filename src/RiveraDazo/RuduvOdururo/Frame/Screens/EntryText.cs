namespace RuduvOdururoEnter;

/// <summary>Fills its label from a field of the entry, which has the texts in the client's language.</summary>
public class EntryText : Component
{
    /// <summary>Its name, such as "levelText".</summary>
    public string field = "";

    public override void Awake() => GetComponent<Label>().text = (string)typeof(RuduvOdururoEnter).GetField(field).GetValue(RuduvOdururoEnter.Instance);
}
