/*
 * Asks the parent step in every frame whether it is complete, and at the first yes starts gleam,
 * sound, clean effect and hop together.
 */
namespace Chores;

/// <summary>A thing that is glad to be clean: light runs over it, and it hops.</summary>
public class Proud : Component
{
    const float GleamSeconds = 0.9f, HopSeconds = 0.6f;

    public SoundClip shine;
    Step step;
    bool isProud;

    public override void Awake() => step = GetComponentInParent<Step>();

    public override void Update()
    {
        // Nothing sets isProud back, so a thing that gets dirty and is cleaned again does not
        // celebrate twice.
        if (isProud || !step.IsComplete) return;
        isProud = true;
        Material material = GetComponent<MeshRenderer>().sharedMaterial;
        Tweens.To(() => 0f, share => material.SetFloat("_Gleam", share), 1, GleamSeconds).TiedTo(this);
        GetComponent<SoundSource>().PlayOnce(shine, ChoresEnter.effectVolume);
        GameManager.Instance.PlayCleanEffect();
        transform.PunchScale(new Vector3(0.1f, 0.14f, 0.1f), HopSeconds, 4);
    }
}
