/// <summary>Tells scripts how large the text on its object is in each language.</summary>
[ScriptSlots]
public class LocalizationFontSize : Component
{
    [Serializable, ScriptSlots]
    public class Script
    {
        public int langKey = 2;
        public int fontSize = 30;

        public int GetLangKey() => langKey;
    }

    public List<Script> scripts;
}
