/// <summary>Compares two numbers of the tree.</summary>
[Serializable]
public abstract class JudgeNumber : TreeNode
{
    public TreeVariable<int> Value, Target;

    bool isComplete => Value is not null && Target is not null;

    public override void OnStart()
    {
        if (!isComplete) Log.Info("Left == null  or Target ==null");
    }

    /// <summary>
    /// A missing variable counts as a comparison that does not hold: Holds is not called, and the
    /// node fails in every subclass.
    /// </summary>
    public override TreeStatus OnUpdate() => isComplete && Holds(Value.value, Target.value) ? TreeStatus.Succeeded : TreeStatus.Failed;

    protected abstract bool Holds(int value, int target);
}
