/*
 * Shows each animal that touches the house at a window and sounds its cry. Goal calls Celebrate
 * separately, once its count of dogs is full.
 */
namespace DrawLinesToEscape;

/// <summary>Who has come home looks out of a window.</summary>
public class Home : Component
{
    public Transform house;
    public GameObject dog, cat, mouse;
    public ParticleSystem party;
    public SoundClip barkClip, partyClip;

    public override void OnCollisionEnter2D(Collision2D collision)
    {
        Animal animal = collision.collider.GetComponent<Animal>();
        if (animal == null) return;
        // Whatever is neither Dog nor Cat gets the mouse window.
        GameObject window = animal is Dog ? dog : animal is Cat ? cat : mouse;
        window.SetActive(true);
        window.transform.PunchScale(new Vector3(0.4f, 0.4f, 0), 0.5f);
        house.PunchScale(new Vector3(0.06f, -0.05f, 0), 0.4f);
        // Dogs bark here; the others lend their own DeadClip.
        Sound(animal is Dog ? barkClip : animal.DeadClip);
    }

    /// <summary>All dogs are in.</summary>
    public void Celebrate()
    {
        party.Play();
        Sound(partyClip);
    }

    void Sound(SoundClip clip) => GetComponent<SoundSource>().PlayOnce(clip, DrawLinesToEscapeEnter.effectVolume);
}
