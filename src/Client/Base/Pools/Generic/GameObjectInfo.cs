/*
 * Holds a copy with its effect parts and starts or clears them. The arrays are filled by whoever
 * makes the object, so parts added to the copy later are not covered, and destroyed ones are
 * passed over.
 */
namespace GenericObjectPool;

/// <summary>A copy and the effects on it, which start anew with each use.</summary>
[ScriptSlots]
public class GameObjectInfo
{
    public GameObject gameObject;
    public ParticleSystem[] particleSystemSet = [];
    public Animator[] animtors = [];
    public ClipPlayer[] animations = [];

    public void SetActive(bool bActive)
    {
        if (!bActive)
        {
            // Only clears particles; the copy itself is not switched off here.
            foreach (ParticleSystem particles in particleSystemSet)
                if (particles != null) particles.Clear();
            return;
        }
        foreach (Animator animator in animtors)
            if (animator != null) animator.gameObject.SetActive(true);
        foreach (ParticleSystem particles in particleSystemSet)
        {
            if (particles == null) continue;
            particles.Stop();
            particles.gameObject.SetActive(true);
        }
        foreach (ClipPlayer clips in animations)
        {
            if (clips == null) continue;
            clips.Rewind();
            clips.gameObject.SetActive(true);
        }
        // A second round, so that all the parts are switched on before the first one plays.
        foreach (ParticleSystem particles in particleSystemSet)
        {
            if (particles == null) continue;
            particles.Simulate(0);
            particles.Play();
        }
        // Starts the current state again from time 0; animators under an inactive parent are left
        // alone.
        foreach (Animator animator in animtors)
            if (animator != null && animator.gameObject.activeInHierarchy) animator.Play(animator.GetCurrentState().shortNameHash, -1, 0);
        foreach (ClipPlayer clips in animations)
            if (clips != null) clips.Play();
    }
}
