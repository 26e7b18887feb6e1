/// <summary>A computer hero. Its trees say what it does: the first of group 1 decides, and runs the others.</summary>
public class PlayerAIComponent : PlayerHeroComponent
{
    [NotStored] public BehaviourTree[] behaviorTrees = [];

    public override void OnEnable() => behaviorTrees = GetComponents<BehaviourTree>();

    /// <summary>After the one of all heroes, which does not know the trees.</summary>
    public new void OnStart()
    {
        BehaviourTree first = behaviorTrees.FirstOrDefault(tree => tree.group == 1);
        if (first != null) first.enabled = true;
    }

    public void OnStop()
    {
        foreach (BehaviourTree tree in behaviorTrees) tree.enabled = false;
    }

    public void OnPause() => OnStop();

    public void OnResume()
    {
        foreach (BehaviourTree tree in behaviorTrees) tree.enabled = true;
    }
}
