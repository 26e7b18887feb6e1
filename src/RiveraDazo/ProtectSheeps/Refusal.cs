/*
 * Moves the one cross to the refused spot, starts its clip over and plays a sound at the sound
 * manager's position.
 */
namespace ProtectSheeps;

/// <summary>A cross where no stake can stand.</summary>
public class Refusal : Component
{
    public SoundClip sound;

    public void Show(Vector3 place)
    {
        transform.position = new Vector3(place.x, place.y, -5);
        GetComponent<ClipPlayer>().Stop();
        GetComponent<ClipPlayer>().Play("no");
        SoundSource.PlayAt(sound, SoundMgr.Instance.transform.position);
    }
}
