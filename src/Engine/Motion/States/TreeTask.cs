namespace Engine;

/// <summary>
/// One task of a behaviour tree. Its action is called at each step until it, or what it calls, ends the task through
/// <see cref="current"/>.
/// </summary>
public sealed class TreeTask(Action action)
{
    /// <summary>The task whose action runs now; null outside of one.</summary>
    public static TreeTask current { get; private set; }

    public TreeStatus status { get; private set; }

    /// <summary>Runs the action once. An ended task begins anew.</summary>
    public TreeStatus Step()
    {
        TreeTask outer = current;
        current = this;
        status = TreeStatus.Running;
        try { action(); }
        finally { current = outer; }
        return status;
    }

    public void Succeed() => status = TreeStatus.Succeeded;
    public void Fail() => status = TreeStatus.Failed;
}
