namespace Engine;

/// <summary>Values for one renderer that win over its materials. Callers read the block, change it and write it back.</summary>
public sealed class MaterialBlock : ValueSetOwner
{
    public bool isEmpty => values.count == 0;

    public void Clear() => values.Clear();
}
