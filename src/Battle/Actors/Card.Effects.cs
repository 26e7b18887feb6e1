/*
 * Loads what a card shows on a stage: a stand effect, a show effect and a round shadow, with a
 * bundle hold for each. A load first puts away what it replaces, ends there without a path, and
 * finishes in a callback that makes the object or releases the hold. Unloading destroys the two
 * effects, but gives the shadow back to its pool. Released runs all three unloads and clears what
 * the card remembers of its bones and materials.
 */
using Ostrel.Base;

namespace Ostrel.Battle;

// What is loaded for a card while it is on a stage.
public partial class Card
{
    readonly BundleHold standEffect = new(), showEffect = new(), simpleShadow = new();
    /// <summary>
    /// Waits for the answer to the present load; null once that is given, so each load answers at
    /// most once.
    /// </summary>
    Action<bool> showEffectCallback;

    /// <summary>The effect that stays with the actor while it stands.</summary>
    public void LoadStandEffect()
    {
        UnloadStandEffect();
        if (config == null || string.IsNullOrEmpty(config.standEffectPath)) return;
        standEffect.Load(config.standEffectPath, asset =>
        {
            // Asked only now, since the card may be gone or off its node by the time the asset is
            // here.
            ActorNodeBase node = Node();
            GameObject template = Template(asset);
            if (node == null || template == null)
            {
                standEffect.Release();
                return;
            }
            standEffectObject = CopyUnder(node, template);
            node.PlayShowUIEffect(standEffectObject);
        });
    }

    public void UnloadStandEffect() => Unload(ref standEffectObject, standEffect);

    /// <param name="callback">Gets whether the effect is there; it is not called when the card has none.</param>
    public void LoadCardShowEffect(Action<bool> callback)
    {
        // A callback still waiting for an earlier load gets false here, before the new one is
        // stored.
        UnloadCardShowEffect();
        if (config == null || string.IsNullOrEmpty(config.cardShowEffectPath)) return;
        showEffectCallback = callback;
        showEffect.Load(config.cardShowEffectPath, asset =>
        {
            GameObject template = this == null ? null : Template(asset);
            // Answered before the copy is made, so the callback finds no cardShowEffectObject yet.
            AnswerShowEffect(template != null);
            if (template == null) showEffect.Release();
            // The callback may have put the effect away again.
            if (!showEffect.arrived) return;
            ActorNodeBase node = Node();
            if (node == null)
            {
                // Without a node the copy gets no parent, and is neither placed nor played here.
                cardShowEffectObject = Copy(template);
                return;
            }
            cardShowEffectObject = CopyUnder(node, template);
            if (cardShowEffectObject.TryGetComponent(out SkillEffectConfig placing))
            {
                placing.Initialize(0, node);
                placing.Tweak(node);
            }
            if (cardShowEffectObject.TryGetComponent(out ParticleSystem particles)) particles.Play();
        });
    }

    public void UnloadCardShowEffect()
    {
        Unload(ref cardShowEffectObject, showEffect);
        AnswerShowEffect(false);
    }

    /// <summary>
    /// The field is emptied before the callback runs, so a callback that unloads the effect is not
    /// called a second time.
    /// </summary>
    void AnswerShowEffect(bool isThere)
    {
        (Action<bool> callback, showEffectCallback) = (showEffectCallback, null);
        if (callback is not null) Guard.Run(callback, isThere);
    }

    /// <summary>The round shadow, of which all cards share a pool.</summary>
    public void LoadSimpleShadow()
    {
        UnloadSimpleShadow();
        if (string.IsNullOrEmpty(simpleShadowRes)) return;
        simpleShadow.Load(simpleShadowRes, asset =>
        {
            GameObject template = this == null ? null : Template(asset);
            if (template != null) simpleShadowObject = GameObjectPool.GetPrefabPoolGameObject(template, PoolType.SimpleShadow, transform, false);
            // Covers both a missing template and a pool that gave nothing.
            if (simpleShadowObject == null)
            {
                simpleShadow.Release();
                return;
            }
            simpleShadowObject.transform.localPosition = Vector3.zero;
            // The pool keeps what size it had in the world; here it has to suit the card.
            simpleShadowObject.transform.localScale = template.transform.localScale;
            // Read on arrival: EnableShadow(false) during the load finds no object to hide and
            // only sets this field.
            simpleShadowObject.SetActive(enableShadow);
        });
    }

    public void UnloadSimpleShadow()
    {
        if (simpleShadowObject != null) GameObjectPool.ReleasePrefabPoolGameObject(PoolType.SimpleShadow, simpleShadowObject);
        simpleShadowObject = null;
        simpleShadow.Release();
    }

    /// <summary>A node lets the card go; its model returns to the pool after this.</summary>
    public void Released()
    {
        RestoreOriginMaterial();
        boneCache.Clear();
        UnloadCardShowEffect();
        UnloadStandEffect();
        UnloadSimpleShadow();
        sourceMaterials.Clear();
        isSimpleShadow = false;
        enableShadow = false;
        layerScale = [1, 1, 1, 1];
    }

    ActorNodeBase Node() => this == null ? null : GetComponentInParent<ActorNodeBase>(true);

    /// <summary>
    /// Makes one plain null of a failed load, an asset of another type and a destroyed object.
    /// </summary>
    static GameObject Template(object asset) => asset is GameObject found && found != null ? found : null;

    static GameObject CopyUnder(ActorNodeBase node, GameObject template)
    {
        GameObject made = Copy(template, node.transform);
        made.SetActive(true);
        // Drops the template's own scale, so the effect is as large as its node makes it.
        made.transform.localScale = Vector3.one;
        return made;
    }

    /// <summary>
    /// May be called with nothing loaded: the reference is emptied, so a second call only releases
    /// the hold.
    /// </summary>
    static void Unload(ref GameObject effect, BundleHold hold)
    {
        if (effect != null)
        {
            var placing = effect.GetComponentInParent<SkillEffectConfig>(true);
            if (placing != null) placing.Reset();
            Destroy(effect);
        }
        effect = null;
        hold.Release();
    }
}
