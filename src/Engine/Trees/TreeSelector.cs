namespace Engine;

/// <summary>Tries one child after the other until one succeeds; it fails when none does.</summary>
public sealed class TreeSelector : TreeOrder
{
    protected override TreeStatus goesOn => TreeStatus.Failed;
}
