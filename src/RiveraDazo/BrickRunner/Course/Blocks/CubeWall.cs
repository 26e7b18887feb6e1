/// <summary>A wall that moves when it is touched.</summary>
public class CubeWall : Component
{
    public ClipPlayer ani;

    public override void Awake() => ani = GetComponent<ClipPlayer>();

    public void Play()
    {
        if (ani != null) ani.Play("CubeAppear");
    }

    public override void OnDisable()
    {
        if (ani != null) ani.Stop();
    }
}
