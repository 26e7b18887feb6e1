namespace RiveraDazo.Common;

/// <summary>A unit of a merge game, with what its scripts need.</summary>
public abstract class AttackItem : Component
{
    public GameObject item_obj;
    public SoundClip[] soundclipArr = [];

    NavigationAgent agent;

    public override void Start() => agent = GetComponent<NavigationAgent>();

    /// <param name="isStop">True stands still, false walks on.</param>
    public void StopAgent(bool isStop) => agent.isStopped = isStop;
}
