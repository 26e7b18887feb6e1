/// <summary>What is outlined together.</summary>
public class OutlineElement
{
    public int instID;
    public readonly List<Renderer> renderers = new();

    /// <summary>Also what is switched off.</summary>
    public bool ignoreDeactive;
}
