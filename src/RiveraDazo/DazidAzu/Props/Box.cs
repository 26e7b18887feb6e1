namespace DazidAzu;

/// <summary>The chest at the goal.</summary>
public class Box : Component
{
    public Animator BoxAni;
    public ParticleSystem BoxPar;

    public void Succ()
    {
        BoxAni.SetTrigger("open");
        BoxPar.Play();
    }
}
