/*
 * Pairs a clip with the Name that AudioManager.PlayFX looks for.
 */
namespace WexloShadowTrick;

[Serializable]
public class SoundItem
{
    public string Name = "";
    public SoundClip audioClip;
}
