/*
 * Shows an effect for full energy and a warning for few hit points, both judged by the displayed
 * values mp and hp. Effects are taken from the pool and given back through Take and Release, where
 * a null field means that none is shown. Blinking swaps the materials of listed graphics, and
 * hpBlinkDefSetting remembers the earlier ones so that they can be put back.
 */
using Ostrel.Base;

namespace Ostrel.Battle;

public partial class BattleHud
{
    /// <summary>Effects are made in metres; a canvas unit is about a centimetre.</summary>
    static readonly Vector3 effectScale = new(100, 100, 100);

    public void RefreshMpEffect()
    {
        if (mp < data.mp_max) Release(ref effect, PoolType.MpEffect);
        else if (effect == null && Take(ref effect, style.mpEffect, PoolType.MpEffect, style.mpEffectOffset)) Guard.Each(BattleEvent.OnBattleMpMaxCallback, tell => tell(this));
    }

    public void RefreshHpEffect()
    {
        // Without a maximum there is no share to judge, and isInDanger divides by it.
        if (data.hp_max <= 0) return;
        RefreshHPWarningEffect();
        RefreshHPWarningBlink();
    }

    /// <summary>
    /// Strictly below: with a limit of 0.25, 25 of 100 is no danger yet, but 24 is.
    /// </summary>
    bool isInDanger => hp / data.hp_max < style.hpWarningMinLimit;

    public void RefreshHPWarningEffect()
    {
        if (style.hpWarningEffect == null) return;
        if (!isInDanger) Release(ref hpWarningEffect, PoolType.HudEffect);
        else if (hpWarningEffect == null) Take(ref hpWarningEffect, style.hpWarningEffect, PoolType.HudEffect, style.hpWarningEffectOffset);
    }

    public void RefreshHPWarningBlink()
    {
        // Acts only when the state flips, so calls in between leave the materials alone.
        if (!style.enableHpWarningBlink || isInDanger == isHpBlinking) return;
        isHpBlinking = !isHpBlinking;
        foreach (GraphicShowType entry in hpBlinkGraphics)
        {
            if (entry.graphic == null) continue;
            if (entry.showModel == ShowModel.Trigger && entry.graphic.gameObject.activeSelf != isHpBlinking) entry.graphic.gameObject.SetActive(isHpBlinking);
            Material current = entry.graphic.material;
            if (current == null || !current.HasProperty("_UseUIBlink")) continue;
            if (isHpBlinking) Blink(entry, current);
            else if (hpBlinkDefSetting.TryGetValue(entry.graphic, out GraphicShowType before)) entry.graphic.material = before.defMaterial;
        }
    }

    void Blink(GraphicShowType entry, Material current)
    {
        if (!hpBlinkDefSetting.TryGetValue(entry.graphic, out GraphicShowType record))
            record = entry with { defMaterial = current };
        else if (current != record.defMaterial && current != Graphic.defaultMaterial) Destroy(current);
        // The copy keeps the changes below off a material that other graphics may share.
        if (record.material == null) record.material = Copy(record.defMaterial);
        // The record is a struct, so a new copy would be lost without writing it back.
        hpBlinkDefSetting[entry.graphic] = record;
        entry.graphic.material = record.material;
        record.material.SetFloat("_UseUIBlink", 1);
        record.material.EnableKeyword("UI_BLINK");
    }

    void ClearBlinking()
    {
        // Blink puts its copies only in these records, not in hpBlinkGraphics; that is how a copy
        // is told from a template's material.
        foreach ((Graphic graphic, GraphicShowType record) in hpBlinkDefSetting)
        {
            if (graphic != null) graphic.material = record.defMaterial;
            // Materials that were set in the template belong to all its copies.
            if (record.material != null && !hpBlinkGraphics.Exists(entry => entry.material == record.material)) Destroy(record.material);
        }
        hpBlinkDefSetting.Clear();
    }

    bool Take(ref GameObject shown, GameObject template, PoolType kind, Vector3 at)
    {
        if (template == null) return false;
        shown = GameObjectPool.GetPrefabPoolGameObject(template, kind, root, false);
        if (shown == null) return false;
        shown.transform.localPosition = at;
        shown.transform.localScale = effectScale;
        shown.transform.localRotation = Rotation.identity;
        return true;
    }

    /// <summary>
    /// The kind must be the one given to Take. Setting the field to null lets the next refresh take
    /// an effect again.
    /// </summary>
    static void Release(ref GameObject shown, PoolType kind)
    {
        if (shown != null) GameObjectPool.ReleasePrefabPoolGameObject(kind, shown);
        shown = null;
    }
}
