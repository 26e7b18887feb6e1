/*
 * Numbers the sounds that SoundSys.PlaySoundByType can be asked for.
 */
namespace RunAndShootEnter;

/// <summary>(The names are fixed.)</summary>
public enum SoundType
{
    /// <summary>
    /// Counting starts at 1, so the default value 0 names no sound. A name put in the middle shifts
    /// the numbers of those after it.
    /// </summary>
    BigJumpStart = 1, BigJumpEnd, Die, BossWarning, Result_Victory, Button, Result_Failure, GoldEffect, OpenBox, AddSpeed, ShootGold, EatGold, BrokenObcastle, AwardTip,
    Attack_00, Attack_01, Attack_02, Attack_03, Attack_04, Hit_01, Hit_02, Hit_03, Hit_04, ThrowDice, GetDiceEffect, SliderLiftOrRight, SliderBack, BoxExplosion, PlayerBeAttack, BossAttackOn,
}
