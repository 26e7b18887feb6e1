namespace DazidAzu;

/// <summary>What a runner's feet do: the small ones patter, the big ones thunder and shake the picture. His clips call it.</summary>
public class Steps : Component
{
    /// <summary>Below this scale nothing shakes.</summary>
    const float Heavy = 2.5f, Heaviest = 5;

    public SoundSource source;
    public ImpulseSource shock;

    public void OnStep()
    {
        // The rival's make no noise.
        if (!source.isActiveAndEnabled || LevelMgr.Instance == null || LevelMgr.Instance.GetGameState() != GameState.Running) return;
        // His own size: the figure of the tiny is drawn larger.
        float scale = transform.parent.lossyScale.y, share = MathF.Sqrt(scale / Heaviest);
        source.pitch = Maths.Lerp(2.4f, 0.6f, share);
        source.volume = GameEnter.effectVolume * Maths.Lerp(0.16f, 0.9f, share);
        source.Play();
        if (scale < Heavy) return;
        shock.push = Vector3.down * (0.5f * (scale - Heavy) / (Heaviest - Heavy));
        shock.Fire();
    }
}
