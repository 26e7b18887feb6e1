namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

public static class AnimatorExtension
{
    /// <summary>Fades to a state also while another fade is under way; that one is at its end then.</summary>
    /// <param name="name">The state.</param>
    /// <param name="transitionDuration">A share of the present state's clip.</param>
    /// <param name="normalizedTime">The share of a pass to start at.</param>
    public static void ForceCrossFade(this Engine.Animator animator, string name, float transitionDuration, int layer = 0, float normalizedTime = float.NegativeInfinity) =>
        animator.ForceCrossFade(Engine.Animator.Hash(name), transitionDuration, layer, normalizedTime);

    internal static void ForceCrossFade(this Engine.Animator animator, int hash, float transitionDuration, int layer, float normalizedTime)
    {
        // What was asked for before begins and is at its end, so that the new fade is measured by that state.
        animator.Advance(0);
        animator.EndFade(layer);
        animator.CrossFade(hash, transitionDuration, layer, normalizedTime);
    }
}
