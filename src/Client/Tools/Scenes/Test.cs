/// <summary>Tasks to try behaviour trees with: 3 lets the current task fail, 2 lets it succeed.</summary>
public class Test : Component
{
    public bool L(string m, int a1)
    {
        LVoid(m, a1);
        return TreeTask.current.status == TreeStatus.Succeeded;
    }

    public void LVoid(string m, int a1)
    {
        TreeTask task = TreeTask.current;
        if (a1 == 3) task.Fail();
        else if (a1 == 2) task.Succeed();
        this.Print(m, a1, task.status);
    }
}
