namespace MischievousDog;

/// <summary>Water: what falls in makes it spray, and a dog most of all.</summary>
public class Splash : Component
{
    public GameObject small, big;
    public SoundClip clip;

    /// <summary>The surface, as a height in the world.</summary>
    public float surface;

    public override void OnTriggerEnter2D(Collider2D other)
    {
        bool isDog = other.tag == TagConfig.dogTag;
        // Whoever flies out of the picture still sprays into it.
        Camera view = MischievousDogBehaviour.Instance.m_camera;
        float middle = view.transform.position.x, half = view.orthographicSize * view.aspect, x = Math.Clamp(other.transform.position.x, middle - half, middle + half);
        Copy(isDog ? big : small, new Vector3(x, surface, 0), Rotation.identity, MischievousDogBehaviour.Instance.toolTransform);
        AudioManager.Instance.PlaySeSound(clip, isDog ? 1 : 0.4f);
    }
}
