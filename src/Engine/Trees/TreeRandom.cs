namespace Engine;

/// <summary>Draws a whole number.</summary>
public sealed class TreeRandom : TreeNode
{
    /// <summary>Both can be drawn.</summary>
    public int least, most;
    public TreeVariable<int> into = new();

    public override TreeStatus OnUpdate()
    {
        into.value = Chance.Range(least, most + 1);
        return TreeStatus.Succeeded;
    }
}
