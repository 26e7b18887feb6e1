namespace Engine;

/// <summary>Does nothing for a while of game time.</summary>
public sealed class TreeWait : TreeNode
{
    public TreeVariable<float> seconds = new() { own = 1 };

    float end;

    public override void OnStart() => end = Clock.time + seconds.value;
    public override TreeStatus OnUpdate() => Clock.time < end ? TreeStatus.Running : TreeStatus.Succeeded;
}
