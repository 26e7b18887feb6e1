/// <summary>
/// Starts the idle motion and succeeds in the same update.
/// </summary>
[Serializable]
public class PlayHeroAnimatorWithIdle : HeroMotionTask
{
    protected override void Play(PlayerHeroAnimationComponent motion) => motion.PlayIdle();
}
