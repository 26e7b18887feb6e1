/*
 * Shows a boss's hit points as stacked layers, numbered from 0 at the bottom, with the pictures of
 * bar for the value and those of bar_di trailing behind. ResetHud must run first, as it works out
 * hpPerLayer and puts both in the same place. AnimateHp then moves the target at once, and after a
 * loss LateUpdate draws the current layer and percent down to it. In segment mode both jump
 * together along the accumulated damage. A change of layer or percent sets needSort, and
 * LateUpdate then puts the pictures in drawing order.
 */
using System.Globalization;

namespace Ostrel.Battle;

/// <summary>
/// The wide bar of a boss, in layers that empty one after the other. With damage segments it counts what was dealt instead,
/// and fills up.
/// </summary>
[ScriptSlots]
public class BattleHudBoss : BattleHud
{
    /// <summary>One picture a layer, used again from the first when there are more layers.</summary>
    public List<Image> bar = new(), bar_di = new();
    public Image hp_indicator, mp_indicator;
    public Label layerText;

    /// <summary>For scripts, as are the curves.</summary>
    public Transform bossSkill;
    public Curve hp_indicator_height_curve, hp_indicator_posy_curve, mp_indicator_height_curve, mp_indicator_posy_curve, indicator_posx_curve;

    /// <summary>Where the trailing bars are.</summary>
    [NotStored] public float currentPercent;
    [NotStored] public int currentLayer;

    /// <summary>Where the hit points are.</summary>
    [NotStored] public float targetPercent;
    [NotStored] public int targetLayer;
    [NotStored] public double hpPerLayer;
    [NotStored] public List<KeyValuePair<float, Image>> sortinglist = new();
    [NotStored] public bool needSort;

    /// <summary>Layers, and shares of the energy bar, a second.</summary>
    [NotStored] public float hpSpeed = 1, mpSpeed = 1;
    double totalDamage;

    /// <summary>The stage's next boss may show its level again.</summary>
    bool hidesLevel;

    bool hasSegments => data.bossHpData.IsBoss();

    /// <summary>
    /// Start calls this; the flag keeps UpdateHudPosition from moving the bar to the actor.
    /// </summary>
    public override void Init() => isBoss = true;

    public override void ResetHud()
    {
        ResetMp();
        ResetHp();
        ResetSp();
        UpdateLevel(data.level);
        if (hp_indicator != null) hp_indicator.gameObject.SetActive(false);
        if (mp_indicator != null) mp_indicator.gameObject.SetActive(false);
        // hidesLevel is the state last applied, so the level's parent is switched only when the
        // kind of boss changes.
        if (level == null || hasSegments == hidesLevel) return;
        hidesLevel = hasSegments;
        level.transform.parent.gameObject.SetActive(!hidesLevel);
    }

    public void ResetMp()
    {
        mp = data.mp;
        mp_size = Share(mp, data.mp_max);
        SetMp(mp_size);
    }

    public void ResetHp()
    {
        // A layer count of 0 is taken as one layer. 1000 hit points in 4 layers give 250 each.
        hpPerLayer = data.hp_max / Math.Max(1, data.layerCount);
        totalDamage = 0;
        if (hasSegments)
        {
            hp = 0;
            GetBossLayerAndPercent(0, out currentLayer, out currentPercent);
        }
        else
        {
            hp = data.hp;
            GetLayerAndPercent(hp, out currentLayer, out currentPercent);
        }
        SetCurrentLayer(currentLayer, currentPercent);
        SetTargetLayer(currentLayer, currentPercent);
        hp_size = currentPercent;
    }

    public new void ResetSp() { }
    public void SetMp(float percent) => mp_bar.fillAmount = percent;

    public override void AnimateHp(long delta, uint from, uint caster, long dmg)
    {
        int layer;
        float percent;
        if (hasSegments)
        {
            // Damage comes as a negative delta, so subtracting it raises hp from 0 towards hp_max.
            hp = Clamp(hp - delta, 0, data.hp_max);
            totalDamage += MathF.Abs(delta);
            GetBossLayerAndPercent(totalDamage, out layer, out percent);
            SetCurrentLayer(layer, percent);
            SetTargetLayer(layer, percent);
            Guard.Each(BattleEvent.OnBattleBossHpChange, tell => tell(delta, hp, data.hp_max));
            return;
        }
        hp = Clamp(hp + Displayed(delta), 0, data.hp_max);
        GetLayerAndPercent(hp, out layer, out percent);
        // Healing, or a delta of 0, takes the trailing bar along at once; only a loss leaves it
        // behind.
        if (delta >= 0) SetCurrentLayer(layer, percent);
        else
        {
            SetCurrentLayer(currentLayer, currentPercent);
            // From layer 3 at 0.5 to layer 1 at 0.75 is -1.75 layers. With a usual speed of 1 and
            // a longest time of 1 second, the bar moves 1.75 layers a second.
            hpSpeed = Speed(GetDistance(currentLayer, currentPercent, layer, percent), style.bossHpAnimSpeed, style.bossHpAnimMaxTime);
        }
        SetTargetLayer(layer, percent);
    }

    public override void AnimateMp(int delta)
    {
        mp = (float)Clamp(mp + delta, 0, data.mp_max);
        mp_size = Share(mp, data.mp_max);
        // Measured from the fill on screen, so a change that arrives during a move goes on from
        // there.
        mpSpeed = Speed(mp_size - mp_bar.fillAmount, style.bossMpAnimSpeed, style.bossMpAnimMaxTime);
    }

    public override void AnimateSp(int delta) { }
    public override void SetScale(Vector3 scale) { }

    /// <summary>The usual speed, or a higher one where that would take too long.</summary>
    static float Speed(float distance, float usual, float maxTime) => distance == 0 ? 0 : MathF.Max(usual, MathF.Abs(distance) / maxTime);

    public override void LateUpdate()
    {
        if (targetLayer == currentLayer)
        {
            // The exact comparison works because MoveTowards returns the target itself once it is
            // within reach.
            if (targetPercent != currentPercent) SetCurrentLayer(currentLayer, MoveTowards(currentPercent, targetPercent, hpSpeed * Clock.deltaTime));
        }
        else
        {
            // This only steps downward, so the target layer must not lie above the current one. A
            // layer empties to 0, then the one below starts full.
            float percent = MoveTowards(currentPercent, 0, hpSpeed * Clock.deltaTime);
            if (percent != 0) SetCurrentLayer(currentLayer, percent);
            else SetCurrentLayer(currentLayer - 1, 1);
        }
        if (mp_bar.fillAmount != mp_size) SetMp(MoveTowards(mp_bar.fillAmount, mp_size, mpSpeed * Clock.deltaTime));
        if (!needSort) return;
        Sort();
        needSort = false;
    }

    /// <summary>A layer that was emptied exactly shows as the full one below it.</summary>
    public void GetLayerAndPercent(double hp, out int layer, out float percent)
    {
        (layer, percent) = (0, 0);
        if (hpPerLayer <= 0) return;
        layer = (int)MathF.Floor((float)(hp / hpPerLayer));
        percent = (float)((hp - hpPerLayer * layer) / hpPerLayer);
        // At 250 a layer, 600 is layer 2 at 0.4, and 500 becomes layer 1 at 1. In the same way
        // 1000 of 1000 shows layer 3 full, not an empty layer 4. At 0 the bottom layer stays,
        // empty.
        if (percent == 0 && layer > 0) (layer, percent) = (layer - 1, 1);
    }

    /// <summary>Damage beyond all earlier segments shows the last one full.</summary>
    public void GetBossLayerAndPercent(double hp, out int layer, out float percent)
    {
        List<BossHpData> segments = data.bossHpData.data;
        // Stops short of the last segment, so layer ends there if no earlier one matches. With
        // segments from 0 to 100, 100 to 300 and a last one, 150 gives layer 1 at 0.25, and 300
        // gives layer 2 at 1.
        for (layer = 0; layer < segments.Count - 1; layer++)
        {
            BossHpData segment = segments[layer];
            if (hp < segment.hpStart || hp >= segment.hpEnd) continue;
            percent = (float)((hp - segment.hpStart) / (segment.hpEnd - segment.hpStart));
            return;
        }
        percent = 1;
    }

    /// <summary>
    /// Layer -1, under the bottom one, has no picture. With 3 pictures layer 4 uses index 1; the
    /// list must not be empty.
    /// </summary>
    public Image GetHpBar(int layer) => layer < 0 ? null : bar[layer % bar.Count];
    public Image GetDiBar(int layer) => layer < 0 ? null : bar_di[layer % bar_di.Count];

    public void SetCurrentLayer(int layer, float percent)
    {
        (currentLayer, currentPercent) = (layer, percent);
        ShowLayer(bar_di, GetDiBar(layer), GetDiBar(layer - 1), percent);
        needSort = true;
    }

    public void SetTargetLayer(int layer, float percent)
    {
        (targetLayer, targetPercent) = (layer, percent);
        ShowLayer(bar, GetHpBar(layer), GetHpBar(layer - 1), percent);
        // Without segments the text counts the layers left, this one included: layer 3 shows x4.
        // With them it counts those already filled, so layer 0 shows nothing and layer 2 shows x2.
        if (layerText != null) layerText.text = !hasSegments ? Times(layer + 1) : layer == 0 ? "" : Times(layer);
        needSort = true;
    }

    static string Times(int layer) => string.Format(CultureInfo.InvariantCulture, "x{0}", layer);

    /// <summary>The full layer below shows where this one is empty.</summary>
    static void ShowLayer(List<Image> all, Image shown, Image below, float percent)
    {
        if (percent == 1) below = null;
        foreach (Image image in all)
        {
            bool active = image == shown || image == below;
            if (image.gameObject.activeSelf != active) image.gameObject.SetActive(active);
        }
        // With a single picture in the list both are the same image, so the real percent must be
        // written last.
        if (below != null) below.fillAmount = 1;
        if (shown != null) shown.fillAmount = percent;
    }

    /// <summary>Higher layers lie over lower ones, and the hit points over what trails them.</summary>
    public void Sort()
    {
        sortinglist.Clear();
        // The half puts hit points above the trailing bar of their own layer but under that of the
        // next. With target 2 and current 3 the keys run 1.5, 2, 2.5, 3, and the last one lies in
        // front.
        sortinglist.Add(new(targetLayer + 0.5f, GetHpBar(targetLayer)));
        sortinglist.Add(new(targetLayer - 0.5f, GetHpBar(targetLayer - 1)));
        sortinglist.Add(new(currentLayer, GetDiBar(currentLayer)));
        sortinglist.Add(new(currentLayer - 1, GetDiBar(currentLayer - 1)));
        sortinglist.Sort(static (a, b) => a.Key.CompareTo(b.Key));
        foreach ((_, Image image) in sortinglist)
            if (image != null) image.transform.SetAsLastSibling();
        if (layerText != null) layerText.transform.SetAsLastSibling();
    }

    public float GetDistance(int startLayer, float startPercent, int endLayer, float endPercent) => endLayer - startLayer + endPercent - startPercent;

    /// <summary>For scripts: puts a mark on the bar's slanted end.</summary>
    public void UpdateIndicator(Rectangle rect, Curve heightCurve, Curve posCurve, float percent)
    {
        SetHeight(rect, heightCurve.Evaluate(percent));
        rect.anchoredPosition = new Vector2(indicator_posx_curve.Evaluate(percent), posCurve.Evaluate(percent));
    }
}
