/// <summary>
/// Starts the run motion and succeeds at once, without waiting.
/// </summary>
[Serializable]
public class PlayHeroAnimatorWithRun : HeroMotionTask
{
    protected override void Play(PlayerHeroAnimationComponent motion) => motion.PlayRun();
}
