namespace GoodMiner;

/// <summary>The template of a window class.</summary>
[AttributeUsage(AttributeTargets.Class)]
public class UIPrefabAttribute(string url) : Attribute
{
    public string Url => url;
}
