/// <summary>Tells scripts which language text its object shows.</summary>
[ScriptSlots]
public class LocalizationText : Component
{
    public int TextKey;
}
