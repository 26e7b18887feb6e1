/*
 * Holds the level's sound sources for callers that come through AudioManager, as CoinAdd does.
 */
namespace RirizidOriduv;

/// <summary>The level's sounds.</summary>
public class AudioPlay : Component
{
    public SoundSource AS_Foot, AS_Warn, AS_Electro, AS_Death, AS_Attack, AS_HitBullet, AS_MoneyPick, AS_Bgm, AS_UpGrade;
}
