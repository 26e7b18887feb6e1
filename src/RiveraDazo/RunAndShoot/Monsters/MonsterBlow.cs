namespace RunAndShootEnter;

/// <summary>On a monster's body: its clips call this when a blow meets the ground.</summary>
public class MonsterBlow : Component
{
    public GameObject effect;
    public Transform place;

    /// <summary>How much the picture shakes.</summary>
    public float shake = 1.6f;

    public void OnBlow()
    {
        SceneGen.Drop(effect, new Vector3(place.position.x, transform.position.y + 0.05f, place.position.z), Rotation.identity);
        CameraBehavior.Instance.VibrateCamera(shake, 0.25f);
        SoundSys.Instance.PlaySoundByType(SoundType.BigJumpEnd);
    }
}
