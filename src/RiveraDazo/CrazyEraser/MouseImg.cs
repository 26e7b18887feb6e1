/*
 * Moves its object to the pointer while the button is held, and plays the clip once it has come
 * far enough.
 */
namespace CrazyEraser;

/// <summary>The rubber follows the finger and sounds while it moves.</summary>
public class MouseImg : Component
{
    const float Far = 0.3f;

    public SoundClip audio;
    SoundSource audioSource;
    Vector3 pos;

    public override void Start()
    {
        audioSource = GetComponent<SoundSource>();
        audioSource.clip = audio;
        pos = transform.position;
    }

    public override void Update()
    {
        if (!Input.GetMouseButton(0)) return;
        // Measured from where the sound last started, not from the last frame, so slow rubbing
        // adds up to a sound too.
        if (!audioSource.isPlaying && Vector3.Distance(transform.position, pos) > Far)
        {
            audioSource.Play();
            pos = transform.position;
        }
        float depth = Camera.main.WorldToScreenPoint(transform.position).z;
        transform.position = Camera.main.ScreenToWorldPoint(new Vector3(Input.mousePosition.x, Input.mousePosition.y, depth));
    }
}
