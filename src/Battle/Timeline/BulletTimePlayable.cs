/// <summary>Glides to another speed of time, and leaves it so.</summary>
[Serializable]
public class BulletTimePlayable : TimelineBehaviour
{
    public float BulletTimeTimeScale;
    float _originalTimeScale = 1;

    public override void OnPlay(Playable playable) => _originalTimeScale = Clock.timeScale;

    public override void OnFrame(Playable playable)
    {
        if (playable.time > 0) Clock.timeScale = Maths.Lerp(_originalTimeScale, BulletTimeTimeScale, playable.progress);
    }
}
