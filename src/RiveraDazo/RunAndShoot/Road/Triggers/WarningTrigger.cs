namespace RunAndShootEnter;

/// <summary>The boss of the arena is near.</summary>
public class WarningTrigger : OnceTrigger
{
    protected override void Reach()
    {
        SoundSys.Instance.PlayBGMusic(BgMusicType.none);
        SoundSys.Instance.PlaySoundByType(SoundType.BossWarning);
        ActionMgr.Instance.OnAttackBossStep_One_Action?.Invoke();
    }
}
