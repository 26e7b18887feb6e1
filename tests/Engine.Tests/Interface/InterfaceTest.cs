using Engine.Testing;

namespace Engine.Tests;

/// <summary>A screen that tells what it draws.</summary>
public abstract class InterfaceTest : ScreenTest
{
    /// <summary>What the canvas draws over the screen.</summary>
    protected List<DrawItem> Drawn()
    {
        var into = new DrawCollector();
        canvas.Draw(into);
        return [.. into.items[..into.count]];
    }
}
