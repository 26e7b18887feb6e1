/*
 * Start collects the components and runs virtory, which plays the clip at once and, if VirtoryFlag
 * has set its win by then, has win call Pause on CrazyEraserEnter after Time seconds.
 */
namespace CrazyEraser;

/// <summary>Celebrates and reports the win. It must first become active after it.</summary>
public class Virtory : Component
{
    VirtoryFlag virtoryFlag;
    Animator ani;
    public float Time = 1.5f;
    SoundSource audioSource;
    public SoundClip audio;

    public override void Start()
    {
        audioSource = GetComponent<SoundSource>();
        virtoryFlag = FindObject<VirtoryFlag>();
        ani = GetComponent<Animator>();
        virtory();
    }

    public void virtory()
    {
        audioSource.clip = audio;
        if (!audioSource.isPlaying) audioSource.Play();
        // The sound has already started here: without a win it is still heard, but neither Pause
        // nor the animation follows.
        if (!virtoryFlag.win) return;
        CallLater(nameof(win), Time);
        if (ani != null) ani.SetTrigger("Virtory");
    }

    public void win() => CrazyEraserEnter.Instance.Pause();
}
