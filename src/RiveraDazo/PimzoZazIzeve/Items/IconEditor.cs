namespace ZAZIzeves.Scripts.Items;

/// <summary>How a template is shown to authors of levels. Goals know items with a template of their own by the first picture.</summary>
public class IconEditor : Component
{
    public Texture[] icon = [];
    public BlocksTypes type;
    public EditorIconTypes secondClick;
    public int order;
}
