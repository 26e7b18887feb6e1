namespace HarnqShuiGuanNew;

/// <summary>A tile that does not turn says so when it is tapped: what stands on it shakes its head.</summary>
public class Stuck : Component
{
    public Transform shaken;
    public SoundClip sound;

    public override void OnMouseDown()
    {
        Tweens.Stop(shaken, jumpToEnd: true);
        shaken.PunchRotation(new Vector3(0, 9, 0), 0.35f);
        SoundSource.PlayAt(sound, transform.position, 0.4f);
    }
}
