using System.Collections;

namespace Ostrel.Battle;

/// <summary>Dims the stage while a skill plays, but for some actors. Scripts replace what happens; here nothing changes.</summary>
[ScriptSlots]
public class EpisodeDim : Episode
{
    public enum Operation { Unknown, Dim, Light }

    const string Above = "HudLayer1";

    public uint caster;
    public uint[] targetIdList;
    public Operation operation;
    public Dictionary<Operation, Action<bool>> operationHandler;

    /// <summary>The canvases that were made here, by actor.</summary>
    public Dictionary<uint, Canvas> hudCanvas = new();

    public EpisodeDim() => operationHandler = new()
    {
        [Operation.Unknown] = UnknonwHandler,
        [Operation.Dim] = SetTargetsDim,
        [Operation.Light] = SetTargetsLight,
    };

    public override void Play(bool main) { if (operationHandler.TryGetValue(operation, out Action<bool> handler)) handler(false); }
    public override void Stop() { if (operation != Operation.Dim) SetTargetsDim(false); }

    public override void Clear()
    {
        if (operation == Operation.Dim) Stop();
        else SetTargetsDim(true);
        (caster, operation, targetIdList) = (0, Operation.Unknown, null);
        hudCanvas.Clear();
        base.Clear();
    }

    public override void CollectLoadingTask(List<LoadingTask> taskList) => taskList.Add(this);

    public void UnknonwHandler(bool bImmediately) => Log.Warning("未正确设置 operation");
    public void SetTargetsLight(bool bImmediately) { }

    public void SetTargetsDim(bool bImmediately)
    {
        if (!bImmediately && player != null && player.hub != null && player.hub.gameObject.activeInHierarchy) player.hub.StartTask(DelaySetTargetsDim());
    }

    public IEnumerator DelaySetTargetsDim() { yield return Wait.FrameEnd; }
    public void ResetCardSortingLayer() { }

    /// <param name="roleId">Whose bars they are.</param>
    /// <param name="hud">The bars.</param>
    /// <param name="bCreate">Makes a canvas where the bars have none.</param>
    public Canvas GetOrCreateHudCanvas(uint roleId, BattleHud hud, bool bCreate)
    {
        if (hudCanvas.TryGetValue(roleId, out Canvas known) && known != null) return known;
        if (hud.gameObject.TryGetComponent(out Canvas own) || !bCreate) return own;
        own = hud.gameObject.AddComponent<Canvas>();
        (own.overrideSorting, own.sortingLayerName, own.enabled) = (true, Above, false);
        return hudCanvas[roleId] = own;
    }

    /// <summary>Lifts an actor's bars above the dark, or lets them down. For scripts.</summary>
    public bool SetHudCanvasActive(uint roleId, bool bEnabled, BattleHud hud)
    {
        Canvas canvas = GetOrCreateHudCanvas(roleId, hud, bEnabled);
        if (canvas == null) return false;
        canvas.enabled = true;
        if (bEnabled) canvas.sortingLayerName = Above;
        else if (canvas.sortingLayerName != "Default") canvas.sortingLayerName = "Hud";
        return true;
    }
}
