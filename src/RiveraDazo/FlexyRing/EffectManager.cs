/*
 * Starts a copy of the confetti template under a given parent and has it destroyed after two
 * seconds.
 */
namespace FlexyRing;

/// <summary>The confetti of a won level.</summary>
public class EffectManager : BaseManager<EffectManager>
{
    const float Seconds = 2;

    public GameObject confett;

    /// <summary>
    /// The caller should not hold on to the result for longer than Seconds.
    /// </summary>
    public GameObject PlayLevelCompleteFire(Vector3 pos, float localScale, Transform parent)
    {
        GameObject fire = Copy(confett, pos, Rotation.identity);
        fire.transform.SetParent(parent);
        fire.SetActive(true);
        fire.transform.localScale = Vector3.one * localScale;
        fire.GetComponent<ParticleSystem>().Play();
        Destroy(fire, Seconds);
        return fire;
    }
}
