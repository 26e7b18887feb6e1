namespace DovoriDozezoriEnter;

/// <summary>A door to the exit. The clip that opens it calls what is heard and seen.</summary>
public class OpenDoor : Component
{
    public ClipPlayer anim;
    public ParticleSystem lock_1;

    public void Init() => anim.Play("DoorIdle");
    public void OpenDoorIng() => anim.Play("DoorOpen");
    public void OpenDoorSound() => SoundManager.instance.Play(SoundId.OpenDoor);
    public void PlayLock_1() => SoundManager.instance.Play(SoundId.OpenDoor);
    public void Guang() => GroundInfo.instance.ShowHideGlowLines(true);
}
