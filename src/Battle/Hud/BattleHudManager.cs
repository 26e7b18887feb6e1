using System.Collections;
using System.Globalization;
using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>
/// All bars of the stage. It is a direct child of the hub's object, and the icon rows of "CanvasBuff" stand beside it.
/// </summary>
[ScriptSlots]
public class BattleHudManager : BattleComponent
{
    /// <summary>Canvas units that a notch takes from the upper edge.</summary>
    const float Notch = 50;

    public BattleHudStyle style;

    /// <summary>Every HUD that has started, in that order.</summary>
    [NotStored] public List<BattleHud> huds = new();

    /// <summary>Rows for buff icons by the actor's position; null when the stage has none.</summary>
    [NotStored] public Dictionary<uint, Transform> buffListDict;

    /// <summary>How far the bars have faded in.</summary>
    [NotStored] public float alpha;

    /// <summary>Metres above an actor's anchor.</summary>
    public float headOffset = 1;

    public override void Awake()
    {
        base.Awake();
        if (hub != null && TryGetComponent(out CanvasScaler scaler)) hub.scalers.Add(scaler);
        Transform rows = transform.parent == null ? null : transform.parent.Find("CanvasBuff");
        if (rows == null || rows.childCount == 0) return;
        buffListDict = new(rows.childCount);
        foreach (Transform row in rows)
        {
            int end = row.name.LastIndexOf('_');
            if (end >= 0 && int.TryParse(row.name.AsSpan(end + 1), NumberStyles.Integer, CultureInfo.InvariantCulture, out int position)) buffListDict[(uint)position] = row;
        }
    }

    public void RegisterHud(BattleHud hud) => huds.Add(hud);
    public override void InitializeAfterLoad() => Reset();

    public override void Reset()
    {
        foreach (BattleHud hud in huds)
        {
            // A replay adds its buffs again.
            hud.ClearAllBuff();
            hud.ClearAllBuffArray();
            if (hud.isSkipResetHud && hud.HasData())
            {
                hud.ResetSp();
                hud.RefreshMpEffect();
                hud.RefreshHpEffect();
                continue;
            }
            if (hud.gameObject.activeSelf != hud.HasData()) hud.gameObject.SetActive(hud.HasData());
            hud.SetAlpha(1);
            if (!hud.HasData()) continue;
            if (hud.data.first is { } first) (hud.data.hp, hud.data.hp_max, hud.data.first) = (first.hp, first.hp_max, null);
            hud.ResetHud();
        }
    }

    public override void Clear()
    {
        foreach (BattleHud hud in huds) hud.Clear();
    }

    public override void NotifyDead(Role role)
    {
        if (role is null || role.node == null || role.node.Hud == null) return;
        role.node.Hud.gameObject.SetActive(false);
        role.node.Hud.NotifyDead();
    }

    public override void NotifyRevive(Role role)
    {
        if (role is null || role.node == null || role.node.Hud == null) return;
        role.node.Hud.gameObject.SetActive(true);
        role.node.Hud.AnimateHp(0, 0, role.id, 0);
    }

    /// <summary>Moves the bars outward on screens higher than they were drawn for.</summary>
    /// <returns>By how much.</returns>
    public float MatchingScreen()
    {
        var scaler = GetComponent<CanvasScaler>();
        if (scaler == null)
        {
            Log.Error("BattleHudManager需要绑定 CanvasScaler 组件", this);
            return 0;
        }
        if (transform is not Rectangle rect)
        {
            Log.Error("BattleHudManager需要绑定 RectTransform 组件", this);
            return 0;
        }
        float notch = Guard.Ask(static () => UtilityTool.HasNotchScreen?.Invoke() == true, false) ? Notch : 0;
        float shift = (rect.rect.height - scaler.referenceSize.y) * 0.5f;
        foreach (BattleHud hud in huds)
            hud.transform.localPosition += new Vector3(0, GetAreaType(hud.transform) == AreaType.Area_Up ? shift - notch : -shift);
        return shift;
    }

    public AreaType GetAreaType(Transform transform) => transform.localPosition.y > 0 ? AreaType.Area_Up : AreaType.Area_Down;

    public void SetBarColor(Color color)
    {
        foreach (BattleHud hud in huds) hud.SetBarColor(color);
    }

    public void SetAlpha(float alpha)
    {
        foreach (BattleHud hud in huds) hud.SetAlpha(alpha);
    }

    // Kept: only the first call fades, until a script lowers the opacity.
    public void FadeInBar() => StartTask(FadeInBarWork());

    public IEnumerator FadeInBarWork()
    {
        while (alpha < 1)
        {
            alpha = MathF.Min(alpha + (style == null ? 0.5f : style.fadeSpeed) * Clock.deltaTime, 1);
            SetBarColor(new Color(1, 1, 1, alpha));
            yield return null;
        }
    }
}
