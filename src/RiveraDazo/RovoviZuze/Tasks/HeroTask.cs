/// <summary>A task for a computer hero.</summary>
[Serializable]
public abstract class HeroTask : TreeNode
{
    [NotStored] protected PlayerHeroComponent hero;

    /// <summary>
    /// An override that uses hero must call this first or set the field itself, as SearchTop does
    /// in OnAwake.
    /// </summary>
    public override void OnStart() => hero = GetComponent<PlayerHeroComponent>();
    public override void OnReset() => hero = null;

    protected static TreeStatus When(bool holds) => holds ? TreeStatus.Succeeded : TreeStatus.Failed;
}
