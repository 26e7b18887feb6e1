/*
 * Puts a copy of a mask over one actor and tells the listeners of OnBattleSuspend. Play finds the
 * actor's node, replaces an older mask, calls Halted for the subclass and then sends the event. It
 * leaves suspend alone: the subclass sets that and decides in IsPlaying how long the halt lasts.
 * Load must have filled prefab before, or the halt comes without a mask.
 */
using Ostrel.Common;

namespace Ostrel.Battle;

/// <summary>Halts the battle over an actor, who stands in the gap of a mask.</summary>
[ScriptSlots]
public abstract class EpisodeHalt : Episode
{
    /// <summary>Ids after 12 are weapons.</summary>
    public uint caster;

    /// <summary>It lasts.</summary>
    public bool suspend;
    public GameObject prefab;

    /// <summary>The mask on the stage.</summary>
    public GameObject maskGo;
    public string res;
    public LoadingState state;
    public BattleActorNode node;
    readonly BundleHold bundle = new();

    public override void Play(bool main)
    {
        // Id 12 is still looked up as a role, 13 as a weapon.
        Role role = caster < 13 ? player.GetRole(caster, true) : player.GetWeapon(caster, true);
        node = role is null ? null : role.node;
        // Leaves before Halted and the event; a null node tells the subclass that there is nobody
        // to halt over.
        if (node == null) return;
        RemoveMask();
        if (prefab != null && player.hub != null)
        {
            maskGo = Objects.Copy(prefab, player.hub.transform);
            maskGo.transform.localPosition = Vector3.zero;
            ParticleUtility.ReplaceMeshForNode(maskGo, node);
            // Only the first child moves to the actor; the mask itself stays at the hub's origin.
            if (maskGo.transform.childCount > 0) maskGo.transform.GetChild(0).position = node.transform.position;
            GameSchemeProxy.LangUtil.TranslateGameObject(maskGo);
            GameSchemeProxy.LangUtil.SetFontSize(maskGo);
        }
        Halted();
        if (player.hub != null && player.hub.bubbleManager != null) player.hub.bubbleManager.DestroyBattleIntroductionBubble();
        Guard.Each(BattleEvent.OnBattleSuspend, tell => tell((int)caster));
    }

    private protected virtual void Halted() { }

    private protected void RemoveMask()
    {
        if (maskGo != null) Objects.Destroy(maskGo);
        maskGo = null;
    }

    public override void Stop()
    {
        RemoveMask();
        suspend = false;
    }

    public override void Clear()
    {
        Stop();
        Unload();
        (res, node) = (null, null);
        base.Clear();
    }

    public override void Load()
    {
        // A second call does nothing while loading or afterwards, until Unload has reset the
        // state.
        if (state != LoadingState.Unloaded) return;
        if (string.IsNullOrEmpty(res))
        {
            Log.Error("A halt of the battle has no path to a mask");
            // Counts as loaded, so that nobody waits for a mask that cannot come.
            state = LoadingState.Loaded;
            return;
        }
        state = LoadingState.Loading;
        bundle.Load(res, asset => (prefab, state) = (Wanted<GameObject>(res, asset), LoadingState.Loaded));
    }

    public override void Unload()
    {
        bundle.Release();
        (prefab, state) = (null, LoadingState.Unloaded);
    }

    public override bool IsLoaded() => state == LoadingState.Loaded;
    public override void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);
    public override string GetResourceName() => res;
}
