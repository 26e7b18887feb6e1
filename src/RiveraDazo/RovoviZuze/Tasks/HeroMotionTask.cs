/// <summary>Lets a computer hero move in some way.</summary>
[Serializable]
public abstract class HeroMotionTask : TreeNode
{
    /// <summary>
    /// Null until OnStart has run, and null afterwards when the object has no such component.
    /// </summary>
    PlayerHeroAnimationComponent motion;

    public override void OnStart() => motion = GetComponent<PlayerHeroAnimationComponent>();

    public override TreeStatus OnUpdate()
    {
        if (motion == null)
        {
            Log.Warning("Animator is null");
            return TreeStatus.Failed;
        }
        // Reached only with a component in hand, so overrides need no null check.
        Play(motion);
        return TreeStatus.Succeeded;
    }

    protected abstract void Play(PlayerHeroAnimationComponent motion);
}
