/*
 * Turns sound types and coin tones into clips and plays them on a pool of sources that grows when
 * none is idle. PlaySoundByType and PlaySoundTone look up a clip with its volume and blend, and
 * both end in PlaySound, which does nothing while sound is off. Awake fills the pool from the
 * sources already on the object. Hits go another way: PlaySoundHit switches on a source of their
 * own, and Update switches it off once no hit has come for 0.2 seconds.
 */
namespace RunAndShootEnter;

/// <summary>Plays the game's sounds, on as many sources as sound at once.</summary>
public class SoundSys : Component
{
    public static SoundSys Instance;

    public AudioClipStruct BigJumpStartClip, BigJumpEndClip, DieClip, bossWarningClip, resultVictoryClip, buttonClip, resultFailureClip, goldEffectClip, openBoxClip, addSpeedClip;
    public AudioClipStruct shootGoldClip, brokenObstacleClips, awardTipClips, attackClips_00, attackClips_01, attackClips_02, attackClips_03, attackClips_04;
    public AudioClipStruct hintClips_01, hintClips_02, hintClips_03, hintClips_04, throwDiceClips, getDiceEffectClips, sliderLiftOrRightClips, sliderBackClips;
    public AudioClipStruct boxExplosionClips, playerBeAttackClips, bossAttackOnClips;

    /// <summary>Tones of coins that are taken one after the other, from low to high.</summary>
    public List<AudioClipStruct> eatGoldClips;

    /// <summary>Sounds as long as blow follows blow.</summary>
    public SoundSource _hitAudioSource;

    /// <summary>The player wants to hear sounds. (The name is fixed.)</summary>
    bool isOppenState = true;
    /// <summary>
    /// True from the first hit of a series until Update ends it; the countdown runs only in that
    /// time.
    /// </summary>
    bool isContinuously;

    /// <summary>Seconds that the loop goes on after a blow.</summary>
    const float intervalsCd = 0.2f;
    /// <summary>
    /// Seconds left before the hit source is switched off; each hit sets them back to 0.2.
    /// </summary>
    float intervals = intervalsCd;

    List<SoundSource> listAudioSource;

    public override void Awake()
    {
        Instance = this;
        InitData();
    }

    public void InitData() => (listAudioSource ??= new()).AddRange(GetComponents<SoundSource>());

    public override void OnEnable() => refresh();

    /// <summary>
    /// The setting is copied, so a change in SoundManager reaches PlaySound only after this call or
    /// the next enabling.
    /// </summary>
    public void refresh() => isOppenState = SoundManager.Instance.GetCurVoiceState();

    /// <summary>
    /// EatGold has no case and gives null, as coin tones are chosen by index in PlaySoundTone. The
    /// Hit types take the hintClips fields.
    /// </summary>
    AudioClipStruct Of(SoundType type) => type switch
    {
        SoundType.BigJumpStart => BigJumpStartClip, SoundType.BigJumpEnd => BigJumpEndClip, SoundType.Die => DieClip, SoundType.BossWarning => bossWarningClip,
        SoundType.Result_Victory => resultVictoryClip, SoundType.Button => buttonClip, SoundType.Result_Failure => resultFailureClip, SoundType.GoldEffect => goldEffectClip,
        SoundType.OpenBox => openBoxClip, SoundType.AddSpeed => addSpeedClip, SoundType.ShootGold => shootGoldClip, SoundType.BrokenObcastle => brokenObstacleClips,
        SoundType.AwardTip => awardTipClips, SoundType.Attack_00 => attackClips_00, SoundType.Attack_01 => attackClips_01, SoundType.Attack_02 => attackClips_02,
        SoundType.Attack_03 => attackClips_03, SoundType.Attack_04 => attackClips_04, SoundType.Hit_01 => hintClips_01, SoundType.Hit_02 => hintClips_02, SoundType.Hit_03 => hintClips_03,
        SoundType.Hit_04 => hintClips_04, SoundType.ThrowDice => throwDiceClips, SoundType.GetDiceEffect => getDiceEffectClips, SoundType.SliderLiftOrRight => sliderLiftOrRightClips,
        SoundType.SliderBack => sliderBackClips, SoundType.BoxExplosion => boxExplosionClips, SoundType.PlayerBeAttack => playerBeAttackClips, SoundType.BossAttackOn => bossAttackOnClips,
        _ => null,
    };

    /// <summary>Volume and blend are those of the sound itself.</summary>
    public void PlaySoundByType(SoundType type, float volume = 1, float pitch = 1, float blend = 0)
    {
        AudioClipStruct sound = Of(type);
        // Null still passes through PlaySound, which picks and sets a source but plays nothing on
        // it.
        if (sound is null) PlaySound(null, volume, pitch, blend);
        else PlaySound(sound.clip, sound.volume, pitch, sound.blend);
    }

    /// <param name="index">Past the last tone that one sounds again.</param>
    public void PlaySoundTone(int index, float volume = 1, float pitch = 1, float blend = 0)
    {
        // With five tones, index 7 gives the fifth and -1 the first. The list needs at least one
        // tone: for an empty one the upper bound is -1, below the lower bound 0, and Clamp throws.
        AudioClipStruct tone = eatGoldClips[Math.Clamp(index, 0, eatGoldClips.Count - 1)];
        PlaySound(tone.clip, tone.volume, pitch, tone.blend);
    }

    public void PlaySound(SoundClip clip, float volume = 1, float pitch = 1, float blend = 0)
    {
        if (!isOppenState) return;
        // Pitch, volume and blend belong to the source, not to the clip, so setting them on a busy
        // one would alter the sound still playing there.
        SoundSource free = listAudioSource.Find(source => !source.isPlaying);
        if (free == null)
        {
            free = gameObject.AddComponent<SoundSource>();
            free.playOnStart = false;
            // Once in the pool it is used again: three sounds that overlap need three sources, and
            // later ones share these when they fall idle.
            listAudioSource.Add(free);
        }
        (free.pitch, free.volume, free.spatialBlend) = (pitch, volume, blend);
        if (clip != null) free.PlayOnce(clip);
    }

    public void PlaySoundHit()
    {
        // Only the first hit of a series enables the source; later ones just renew the countdown,
        // so the running sound is not disturbed.
        if (!isContinuously) _hitAudioSource.enabled = true;
        (isContinuously, intervals) = (true, intervalsCd);
    }

    public override void Update()
    {
        // Time is subtracted only during a series, as || skips the right side otherwise. With hits
        // at 0 and 0.15 seconds the source goes off at about 0.35.
        if (!isContinuously || (intervals -= Clock.deltaTime) > 0) return;
        // Both go off together, so that the next hit enables the source again.
        isContinuously = _hitAudioSource.enabled = false;
    }

    // The game plays no music by these.
    public void PlayBGMusic(BgMusicType type, bool isBoss = false, float volume = 1, float pitch = 1) { }
    public void BGMusicVolumeControl(float volume) { }
}
