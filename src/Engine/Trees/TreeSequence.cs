namespace Engine;

/// <summary>One child after the other; it fails with the first that does.</summary>
public sealed class TreeSequence : TreeOrder
{
    protected override TreeStatus goesOn => TreeStatus.Succeeded;
}
