namespace ProtectSheeps;

/// <summary>Plays the clips of the figure below it, the child "Skelvo".</summary>
public class SkelvoAnimation : Component
{
    public BoneFigure mSkelvo;

    public override void Start()
    {
        mSkelvo = transform.Find("Skelvo").GetComponent<BoneFigure>();
        PlaySkelvoAnimation(AnimationName.Idle);
    }

    /// <summary>Again and again.</summary>
    public void PlaySkelvoAnimation(string aniName)
    {
        mSkelvo.enabled = true;
        mSkelvo.Play(aniName, 0);
    }
}
