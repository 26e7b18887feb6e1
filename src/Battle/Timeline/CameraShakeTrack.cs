/// <summary>Shakes the battle's camera.</summary>
public class CameraShakeTrack : SkillTrack<CameraShakeClip, Animator>
{
    protected override void Fill(CameraShakeClip clip, Animator bound) => clip.animator = bound;
}
