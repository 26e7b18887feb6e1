namespace RunAndShootEnter;

/// <summary>Plays a clip on the camera.</summary>
public class CameraAnim : Component
{
    static CameraAnim _instance;

    public static CameraAnim Instance => _instance;

    public ClipPlayer anim;

    public override void Awake() => _instance = this;

    // Kept: it calls back at once.
    public void PlayAnim(string animName, Action cb = null)
    {
        anim.Play(animName);
        cb?.Invoke();
    }
}
