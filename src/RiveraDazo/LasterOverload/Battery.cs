namespace RiveraDazo.LasterOverload;

/// <summary>Fills while a full beam reaches it, and drains otherwise.</summary>
public class Battery : BaseNode
{
    /// <summary>Shares a second: 0.3 seconds from empty to full.</summary>
    const float ChargeSpeed = 3.3333333f;

    /// <summary>Seconds after a start in which batteries are silent.</summary>
    const float Silence = 0.5f;

    public SoundSource onAudio, offAudio;

    /// <summary>Its height is the charge, 0 to 1.</summary>
    public Transform mask;
    public ParticleSystem charingEffect, endingEffect;

    /// <summary>Its face, which jumps when somebody tries to turn the battery, and wakes when it is full.</summary>
    public Transform bolt;
    public Sprite asleep, awake;

    /// <summary>The light in its room: as bright as it is full.</summary>
    public SpriteRenderer room;
    SpriteRenderer sRenderer;
    bool charging;

    public SpriteRenderer SRenderer => sRenderer == null ? sRenderer = GetComponent<SpriteRenderer>() : sRenderer;
    public bool Charging => charging;
    public bool Pass => mask.localScale.y >= 1;

    public override void Awake()
    {
        foreach (SoundSource source in new[] { onAudio, offAudio })
            if (source != null) source.volume = LasterOverloadEnter.Enter.effectvolum;
    }

    public override void OnSelect(ref GameData gameData)
    {
        Tweens.Stop(bolt, jumpToEnd: true);
        bolt.PunchScale(Vector3.one * 0.16f, 0.45f, 6);
    }

    public override void PreUpdateInternal(ref GameData gameData) => charging = false;

    public override Link OnLinked(Direction linkDir, List<Link> linkers, BaseNode node, float factor, ref GameData gameData)
    {
        charging |= factor == 1;
        return base.OnLinked(linkDir, linkers, node, factor, ref gameData);
    }

    public override void LateUpdateInternal(ref GameData gameData)
    {
        Vector3 scale = mask.localScale;
        float level = scale.y, step = gameData.deltaTime * ChargeSpeed;
        scale.y = charging ? Math.Min(level + step, 1) : Math.Max(level - step, 0);
        if (charging)
        {
            if (scale.y - level > 0.001f && !charingEffect.isPlaying) charingEffect.Play();
            if (level == 0) Sound(onAudio, offAudio, ref gameData);
        }
        else
        {
            if (charingEffect.isPlaying) charingEffect.Stop();
            if (level == 1) Sound(offAudio, onAudio, ref gameData);
        }
        mask.localScale = scale;
        room.color = room.color with { a = scale.y };
        bolt.GetComponent<SpriteRenderer>().sprite = Pass ? awake : asleep;
    }

    void Sound(SoundSource played, SoundSource stopped, ref GameData gameData)
    {
        if (played == null || played.isPlaying || gameData.time <= Silence || !gameData.IsGameNode(this)) return;
        played.Play();
        if (stopped != null && stopped.isPlaying) stopped.Stop();
    }

    public void PlayEndEffect() => endingEffect.Play();
}
