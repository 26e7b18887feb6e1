using System.Collections;
using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// Darkens the stage behind those who act. Scripts register who may be lifted above the dark; lifted are the roles in
/// <see cref="BattlePlayer.lightTargetsSet"/>. Nothing changes while <see cref="Config.EnableDimEffect"/> is off.
/// </summary>
[ScriptSlots]
public partial class DimPlaneRenderer : Component
{
    BattlePlayer player;
    Renderer dimPlaneRenderer;

    /// <summary>One for all of them.</summary>
    public static DimPlaneInfo dimPlaneInfo = new();
    Action animationCompleteAction;

    /// <summary>By their root objects.</summary>
    public Dictionary<GameObject, DimRendererInfo> dimRendererSet = new();

    public override void Awake()
    {
        Host.ended += Forget;
    }

    static void Forget() => dimPlaneInfo = new();

    public void SetBattlePlayer(BattlePlayer player) => this.player = player;

    public Renderer GetDimPlaneRenderer()
    {
        if (dimPlaneRenderer != null) return dimPlaneRenderer;
        if (player == null) return null;
        Transform plane = player.transform.Find("DimPlane");
        if (plane != null) return dimPlaneRenderer = plane.GetComponent<Renderer>();
        Log.Error("在子节点中未找到 DimPlane 节点，请手动创建", player);
        return null;
    }

    public bool IsDim() => dimPlaneInfo.bEnabled;

    public bool IsFading() => dimPlaneInfo.animationCoroutine is { isDone: false };

    /// <param name="fadeCallback">Called at the end of the next whole fade.</param>
    /// <returns>Whether the plane is there and the effect is on.</returns>
    public bool SetDimPlaneActive(bool bEnabled, bool bImmediately, Action fadeCallback)
    {
        if (!Config.EnableDimEffect) return false;
        AddAnimationCompleteAction(fadeCallback);
        DimPlaneInfo info = dimPlaneInfo;
        if (bEnabled == info.bEnabled && IsFading())
        {
            info.costTime = 0;
            return true;
        }
        Renderer plane = GetDimPlaneRenderer();
        if (plane == null) return false;
        (info.bEnabled, info.costTime) = (bEnabled, 0);
        var sprite = plane as SpriteRenderer;
        if (info.dimPlaneConfig == null) Meet(plane, sprite);
        info.targetAlpha = bEnabled ? info.dimPlaneConfig.maxAlpha : info.dimPlaneConfig.minAlpha;
        if (bImmediately) Switch(plane, sprite);
        else if (sprite == null)
        {
            // Nothing can fade, so the end is here at once.
            Log.Error("DimPlane 节点没有 SpriteRenderer 组件", plane);
            info.orgAlpha = 0;
            Switch(plane, null);
            CallBack();
        }
        else
        {
            info.orgAlpha = sprite.color.a;
            // Not the player's task: those end with a battle that is skipped, and its stage must not stay dark.
            if (!IsFading() && info.orgAlpha != info.targetAlpha) info.animationCoroutine = StartTask(UpdateDimPlane(sprite));
        }
        return true;
    }

    static void Meet(Renderer plane, SpriteRenderer sprite)
    {
        DimPlaneInfo info = dimPlaneInfo;
        info.dimPlaneConfig = plane.GetComponent<DimPlaneConfig>();
        if (info.dimPlaneConfig == null)
        {
            Log.Error("DimPlane节点未能找到 DimPlaneConfig 组件", plane);
            info.dimPlaneConfig = plane.gameObject.AddComponent<DimPlaneConfig>();
        }
        (info.duration, info.deltaTime) = (info.dimPlaneConfig.fadeDuration, info.dimPlaneConfig.deltaTime);
        if (sprite == null) return;
        sprite.color = info.dimPlaneConfig.initColor;
        info.orgAlpha = sprite.color.a;
    }

    void Switch(Renderer plane, SpriteRenderer sprite)
    {
        DimPlaneInfo info = dimPlaneInfo;
        if (IsFading()) StopTask(info.animationCoroutine); // Its callbacks wait for the next fade.
        info.animationCoroutine = null;
        Show(plane, info.bEnabled);
        if (sprite != null) sprite.color = sprite.color with { a = info.targetAlpha };
        ResetSortingLayer(false);
    }

    static void Show(Renderer plane, bool on)
    {
        plane.enabled = on;
        if (on && !plane.gameObject.activeSelf) plane.gameObject.SetActive(true);
    }

    /// <summary>The fade. Each frame moves it by the same amount, so it stands still while the time does.</summary>
    public IEnumerator UpdateDimPlane(SpriteRenderer spriteRenderer)
    {
        yield return Wait.FrameEnd;
        DimPlaneInfo info = dimPlaneInfo;
        Show(spriteRenderer, true);
        // Whoever is chosen stands above the plane before it darkens.
        if (info.bEnabled) ResetSortingLayer(false);
        float alpha = spriteRenderer.color.a;
        while (info.targetAlpha != alpha)
        {
            info.costTime += info.deltaTime * Clock.timeScale;
            // No share of a fade that takes no time: while the time stands still that would be 0 / 0.
            alpha = info.costTime < info.duration ? Maths.Lerp(info.orgAlpha, info.targetAlpha, info.costTime / info.duration) : info.targetAlpha;
            spriteRenderer.color = spriteRenderer.color with { a = alpha };
            if (info.costTime >= info.duration) break;
            yield return null;
        }
        info.animationCoroutine = null;
        Show(spriteRenderer, info.bEnabled);
        CallBack();
        if (!info.bEnabled) ResetSortingLayer(false);
    }

    void CallBack()
    {
        (Action callbacks, animationCompleteAction) = (animationCompleteAction, null);
        foreach (Action callback in Delegate.EnumerateInvocationList(callbacks))
        {
            try { callback(); }
            catch (Exception e) { Log.Exception(e, this); } // The others wait for the end as well, and the lifted must sink.
        }
    }

    public void AddDimObject(DimRendererInfo dimRendererInfo)
    {
        if (!Config.EnableDimEffect) return;
        if (dimRendererInfo.rootObj == null)
        {
            Log.Error("AddDimObject rootObj不能为空");
            return;
        }
        // What is lifted goes back first, or the new record would take the upper layer for the object's own.
        if (dimRendererSet.TryGetValue(dimRendererInfo.rootObj, out DimRendererInfo earlier) && earlier != dimRendererInfo) earlier.ResetSortingLayer(true, player);
        dimRendererSet[dimRendererInfo.rootObj] = dimRendererInfo;
        dimRendererInfo.ResetSortingLayer(false, player);
    }

    public void RemoveDimObject(GameObject obj)
    {
        if (Config.EnableDimEffect && !ReferenceEquals(obj, null) && dimRendererSet.Remove(obj, out DimRendererInfo info)) info.ResetSortingLayer(false, player);
    }

    /// <summary>Lifts and puts back whoever needs it; with <paramref name="foceDim"/> nobody stays lifted.</summary>
    public void ResetSortingLayer(bool foceDim)
    {
        if (!Config.EnableDimEffect) return;
        foreach (DimRendererInfo info in dimRendererSet.Values) info.ResetSortingLayer(foceDim, player);
    }

    public void AddAnimationCompleteAction(Action callback)
    {
        if (!Config.EnableDimEffect || callback is null) return;
        if (animationCompleteAction is null || !animationCompleteAction.GetInvocationList().Contains(callback)) animationCompleteAction += callback;
    }

    public void RemoveAnimationCompleteAction(Action callback) { if (Config.EnableDimEffect) animationCompleteAction -= callback; }

    /// <summary>Forgets everything, also the player. Lifted renderers keep the layers that they have.</summary>
    public void Clear()
    {
        if (!Config.EnableDimEffect) return;
        if (dimPlaneRenderer != null) dimPlaneRenderer.gameObject.SetActive(false);
        animationCompleteAction = null;
        if (IsFading()) StopTask(dimPlaneInfo.animationCoroutine);
        (player, dimPlaneRenderer, dimPlaneInfo) = (null, null, new());
        dimRendererSet.Clear();
    }
}
