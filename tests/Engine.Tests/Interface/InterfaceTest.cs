using System.Collections.Generic;
using Engine.Testing;

namespace Engine.Tests;

/// <summary>An overlay canvas of 1080 × 1920 and short ways to fill it.</summary>
public abstract class InterfaceTest : EngineTest
{
    protected readonly Canvas canvas;

    protected InterfaceTest()
    {
        canvas = new GameObject("Canvas", typeof(Canvas)).GetComponent<Canvas>();
    }

    /// <summary>An element by its middle, in canvas units from the parent's middle.</summary>
    protected static T Add<T>(string name, Component parent, float x = 0, float y = 0, float width = 100, float height = 100) where T : Component
    {
        var o = new GameObject(name, typeof(Rectangle));
        o.transform.SetParent(parent.transform, false);
        var place = (Rectangle)o.transform;
        place.sizeDelta = new Vector2(width, height);
        place.anchoredPosition = new Vector2(x, y);
        return typeof(T) == typeof(Rectangle) ? (T)(Component)place : o.AddComponent<T>();
    }

    /// <summary>What the canvas draws over the screen.</summary>
    protected List<DrawItem> Drawn()
    {
        var into = new DrawCollector();
        canvas.Draw(into);
        return [.. into.items[..into.count]];
    }
}
