using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>An asset that was made from packed content, with the parts that references can name.</summary>
sealed class LoadedAsset
{
    public EngineObject main;
    public List<(string name, EngineObject part)> parts = new();

    // Whoever holds a part holds the whole: a sprite in use must not lose its file.
    static readonly ConditionalWeakTable<EngineObject, LoadedAsset> wholes = new();

    public void LiveWithParts()
    {
        if (main is not null) wholes.AddOrUpdate(main, this);
        foreach ((_, EngineObject part) in parts) wholes.AddOrUpdate(part, this);
    }

    /// <summary>The asset itself or one of its parts, whichever fits the type.</summary>
    /// <param name="part">What stood after "$": a name, or a name and the class of a component. Empty: whatever fits.</param>
    /// <param name="type">The wanted type.</param>
    /// <param name="path">Of the file with the reference, for the class name.</param>
    public EngineObject Find(string part, Type type, string path)
    {
        if (part.Length == 0)
        {
            if (Fit(main, type) is { } whole) return whole;
            foreach ((_, EngineObject one) in parts)
                if (type.IsInstanceOfType(one)) return one;
            return null;
        }
        foreach ((string name, EngineObject one) in parts)
            if (name == part) return Fit(one, type);
        // Sprites may have dots in their names, so the class comes second.
        int dot = part.IndexOf('.');
        if (dot < 0) return null;
        string id = part[..dot];
        if (parts.Find(p => p.name == id).part is not GameObject holder) return null;
        Type component = ContentTypes.Find(part[(dot + 1)..], path);
        return component is null ? null : Fit(holder.GetComponent(component), type);
    }

    static EngineObject Fit(EngineObject o, Type type) =>
        type.IsInstanceOfType(o) ? o : o is GameObject g && typeof(Component).IsAssignableFrom(type) ? g.GetComponent(type) : null;
}
