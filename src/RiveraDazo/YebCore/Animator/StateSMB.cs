using vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Animator;

/// <summary>Tells the <see cref="AnimatorEffectByEvent"/> beside the animator that the state begins.</summary>
[Serializable]
public class StateSMB : StateBehaviour
{
    /// <summary>What the effect goes by.</summary>
    public string stateName = "";

    public override void OnStateEnter(Engine.Animator animator, StateInfo state, int layer)
    {
        if (animator.GetComponent<AnimatorEffectByEvent>().Exists(out AnimatorEffectByEvent effects)) effects.OnEffectEventCall(new ClipEvent { text = stateName });
    }
}
