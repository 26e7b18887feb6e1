/*
 * Puts a buff's effect at the head, centre or foot of an actor's card and starts its particles.
 * BuffFxController.PlayFx calls Apply and then Play on an effect it has just taken from the pool
 * and parented to the card. With the component disabled, both do nothing.
 */
namespace Ostrel.Battle;

/// <summary>The effect of a buff: where on the actor it belongs, and how it starts.</summary>
[ScriptSlots]
public class ParticleBuff : Component
{
    public enum BindingType { head, center, foot }

    public BuffStyle m_style;
    public BindingType binding;
    public Vector3 bindingOffset;
    SkillEffectConfig skillEffectConfig;

    /// <summary>Kept with the buff's record, for scripts.</summary>
    public int priority;
    ParticleSystem ps;

    public override void Start() => ps = GetComponent<ParticleSystem>();

    public void Apply(BattleActorNode node)
    {
        if (!enabled || node == null || node.card == null) return;
        Card card = node.card;
        Vector3 at = binding switch
        {
            BindingType.head => card.GetBuffHeadPoint(node.transform),
            BindingType.center => card.GetBuffCenterPoint(node.transform),
            _ => card.transform.position,
        };
        // Added in world axes, so the offset does not turn with the card.
        transform.position = at + bindingOffset;
        skillEffectConfig = GetComponent<SkillEffectConfig>();
        if (skillEffectConfig == null) return;
        skillEffectConfig.Initialize(0, node);
        skillEffectConfig.Tweak((ActorNodeBase)node);
    }

    public void Play()
    {
        if (!enabled) return;
        // Looked up here again, so that Play does not depend on Start having run.
        ps = GetComponent<ParticleSystem>();
        if (ps != null) ps.Play();
    }
}
