/*
 * Sets and moves the bars for health, energy and shield. The reset methods jump to the values in
 * data; AnimateHp, AnimateMp and AnimateSp change the shown values and store targets in hp_size,
 * mp_size and sp_size, and each call of AnimateBars brings the bars a step closer. Health itself
 * jumps at once, while hp_di behind it trails and so shows the loss. The targets are lengths for
 * horizontal and vertical bars but shares from 0 to 1 for filled ones, so they must be read
 * together with direction.
 */
using System.Collections;

namespace Ostrel.Battle;

public partial class BattleHud
{
    /// <summary>A living actor shows at least this share of its bar.</summary>
    const float Alive = 0.01f;

    public void ResetHudHorizontal() => ResetSized(0);
    public void ResetHudVertical() => ResetSized(1);

    /// <param name="axis">0 across, 1 upwards.</param>
    void ResetSized(int axis)
    {
        // The full length comes from the background, since the bar's own length changes with its
        // value.
        mp_size = Length(mp_bg, axis) * Share(data.mp, data.mp_max);
        mp = data.mp;
        SetLength(mp_bar, axis, mp_size);
        hp_size = Length(hp_bg, axis) * Share(data.hp, data.hp_max);
        hp = data.hp;
        SetLength(hp_bar, axis, hp_size);
        SetLength(hp_di, axis, hp_size);
        // Not each HUD has a shield bar; the methods below check for it as well.
        if (sp_bar == null) return;
        sp_size = Length(sp_bg, axis) * Share(data.sp, data.sp_max);
        sp = data.sp;
        SetLength(sp_bar, axis, sp_size);
    }

    public void ResetHudFill()
    {
        mp_bar.fillAmount = mp_size = Share(data.mp, data.mp_max);
        mp = data.mp;
        hp_bar.fillAmount = hp_di.fillAmount = hp_size = Share(data.hp, data.hp_max);
        StopTask(trailing); // Else the next loss would show too early.
        // A stopped task can't set this itself, and without it AnimateBars would never start
        // another one.
        isRefresh = true;
        hp = data.hp;
        // Comes last, because it passes on the hp_size that was set above.
        ResetSp();
    }

    public void ResetSp()
    {
        if (sp_bar == null) return;
        sp_size = sp_bar.fillAmount;
        sp = data.sp;
        spFillHelp?.Aim(hp_size, sp_size);
        UpdateSpActive();
    }

    /// <param name="delta">Damage is negative. In the units of the report.</param>
    /// <param name="from">For HUDs that show more.</param>
    /// <param name="caster">For HUDs that show more.</param>
    /// <param name="dmg">For HUDs that show more.</param>
    public virtual void AnimateHp(long delta, uint from, uint caster, long dmg)
    {
        // With large hit points a reported -5000 takes 5 off. The result stays between 0 and the
        // maximum.
        hp = Clamp(hp + Displayed(delta), 0, data.hp_max);
        float share = Share(hp, data.hp_max);
        // 3 of 1000 hit points would be 0.003 of the bar and hardly visible, so 0.01 is shown;
        // only at 0 is the bar empty.
        if (share < Alive && hp > 0) share = Alive;
        switch (direction)
        {
            // Rounded up to whole units: a share of 0.01 on a length of 150 is 1.5 and becomes 2.
            // hp_di isn't touched, so that it can trail.
            case BattleHudStyle.Direction.Horizontal: SetLength(hp_bar, 0, hp_size = MathF.Ceiling(share * Length(hp_bg, 0))); break;
            case BattleHudStyle.Direction.Vertical: SetLength(hp_bar, 1, hp_size = MathF.Ceiling(share * Length(hp_bg, 1))); break;
            case BattleHudStyle.Direction.Fill:
                hp_bar.fillAmount = hp_size = share;
                spFillHelp?.Aim(hp_size, sp_size);
                break;
        }
        RefreshHpEffect();
    }

    /// <summary>
    /// Sets hit points to a value, in the units of the report, instead of adding to them.
    /// </summary>
    public void ModifyHp(uint caster, double value)
    {
        value = Clamp(Displayed(value), 0, data.hp_max);
        if (value == hp) return;
        // Kept only at the first change, so that the values from before all changes remain known.
        // It must run before data is overwritten.
        data.first ??= (data.hp, data.hp_max);
        hp = data.hp = value;
        // A change of zero only redraws: hp is already set, and share, bar and effect follow from
        // it.
        AnimateHp(0, 0, caster, 0);
    }

    public void ModifyMaxHp(uint caster, double value)
    {
        // At least 1, as the share is counted against it.
        value = Math.Max(1, Displayed(value));
        if (value == data.hp_max) return;
        data.first ??= (data.hp, data.hp_max);
        data.hp_max = value;
        // With 800 of 1000, a new maximum of 500 pulls hit points down to 500 and the bar is full;
        // one of 2000 leaves 800 and the bar shrinks to 0.4.
        if (value < hp) hp = data.hp = value;
        AnimateHp(0, 0, caster, 0);
    }

    private protected double Displayed(double reported) => data.isLargeHp ? reported * 0.001 : reported;

    public virtual void AnimateMp(int delta)
    {
        mp += delta;
        if (mp < 0)
        {
            Log.Error("异常扣除能量，能量为负:" + mp);
            mp = 0;
        }
        // Only the share is capped, not mp: at 1100 of 1000 the bar is full, and a later loss of
        // 200 leaves 900.
        float share = Math.Clamp(Share(mp, data.mp_max), 0, 1);
        // Just the target; the bar itself moves in AnimateBars.
        mp_size = direction switch
        {
            BattleHudStyle.Direction.Fill => share,
            BattleHudStyle.Direction.Vertical => MathF.Ceiling(share * Length(mp_bg, 1)),
            BattleHudStyle.Direction.Horizontal => MathF.Ceiling(share * Length(mp_bg, 0)),
            _ => mp_size,
        };
        RefreshMpEffect();
    }

    public virtual void AnimateSp(int delta)
    {
        if (data.sp_max == 0)
        {
            Log.Error("Invalid sp max value");
            return;
        }
        // Counted even without a bar, so sp holds for whoever reads it.
        sp = (float)Clamp(sp + delta, 0, data.sp_max);
        if (sp_bar == null) return;
        float share = Share(sp, data.sp_max);
        switch (direction)
        {
            case BattleHudStyle.Direction.Horizontal: sp_size = MathF.Ceiling(share * Length(sp_bg, 0)); break;
            case BattleHudStyle.Direction.Vertical: sp_size = MathF.Ceiling(share * Length(sp_bg, 1)); break;
            case BattleHudStyle.Direction.Fill:
                sp_size = share;
                // The shield's fill aims at the sum of both shares: 0.6 health and 0.2 shield give
                // 0.8. AnimateHp aims again for that reason when health changes.
                spFillHelp?.Aim(sp_size + hp_size);
                break;
        }
        UpdateSpActive();
    }

    /// <summary>The shield's bar shows while there is a shield, its background while there is none.</summary>
    public void UpdateSpActive()
    {
        // The comparison with 0 binds first, so this asks whether the bar's state differs from
        // having a shield. SetActive is called only on a change.
        if (sp_bar != null && sp_bar.gameObject.activeSelf != sp > 0) sp_bar.gameObject.SetActive(sp > 0);
        if (sp_bg != null && sp_bg.gameObject.activeSelf == sp > 0) sp_bg.gameObject.SetActive(sp <= 0);
    }

    void AnimateBars()
    {
        switch (direction)
        {
            case BattleHudStyle.Direction.Horizontal: AnimateSized(0); break;
            case BattleHudStyle.Direction.Vertical: AnimateSized(1); break;
            case BattleHudStyle.Direction.Fill:
                // isRefresh is off while a trailing task runs, so a second hit doesn't start
                // another one beside it.
                if (hp_di.fillAmount != hp_size && isRefresh) UpdateBgFill(hp_di);
                if (mp_bar.fillAmount != mp_size) AnimateFill(mp_bar, mp_size);
                if (sp_bar != null) UpdateSpFill();
                break;
        }
    }

    void AnimateSized(int axis)
    {
        Animate(hp_di, hp_bg, hp_size);
        Animate(mp_bar, mp_bg, mp_size);
        if (sp_bar != null) Animate(sp_bar, sp_bg, sp_size);

        void Animate(Image bar, Image whole, float target)
        {
            // Exact equality works as the end, because MoveTowards lands on the target and doesn't
            // pass it.
            if (Length(bar, axis) == target) return;
            if (axis == 0) AnimateWidth(bar.rectangle, Length(whole, 0), target);
            else AnimateHeight(bar.rectangle, Length(whole, 1), target);
        }
    }

    void UpdateBgFill(Image image)
    {
        isRefresh = false;
        // Kept so that ResetHudFill can stop it.
        trailing = StartTask(DelaySetImageFill(image));
    }

    void UpdateSpFill()
    {
        spFillHelp.spSiblingBottomIndex = spSiblingBottomIndex;
        spFillHelp.UpdateFill();
    }

    /// <summary>
    /// Waits first, so that the loss stays visible, then closes the gap. hp_size is read anew in
    /// each round, so a hit that comes meanwhile moves the goal and the same task carries on to it.
    /// </summary>
    IEnumerator DelaySetImageFill(Image image)
    {
        yield return Wait.Seconds(waitHpShowTime);
        while (image.fillAmount != hp_size)
        {
            yield return Wait.Seconds(0.02f);
            AnimateFill(image, hp_size);
        }
        isRefresh = true;
    }

    public void SetWidth(Rectangle rect, float target) => rect.SetSize(0, target);
    public void SetHeight(Rectangle rect, float target) => rect.SetSize(1, target);

    /// <param name="rect">The bar.</param>
    /// <param name="full">How long the bar is when nothing is missing: speeds count in that.</param>
    /// <param name="target">Where it goes.</param>
    public void AnimateWidth(Rectangle rect, float full, float target) => SetWidth(rect, MoveTowards(rect.rect.width, target, style.animatSpeed * full * Clock.deltaTime));
    /// <summary>
    /// With a speed of 0.5, a full height of 200 and a frame of 0.02 seconds the bar moves 2 units,
    /// so long and short bars take equal time for equal shares.
    /// </summary>
    public void AnimateHeight(Rectangle rect, float full, float target) => SetHeight(rect, MoveTowards(rect.rect.height, target, style.animatSpeed * full * Clock.deltaTime));
    /// <summary>
    /// A fill is a share already, so no full length is needed.
    /// </summary>
    public void AnimateFill(Image image, float target) => image.fillAmount = MoveTowards(image.fillAmount, target, style.animatSpeed * Clock.deltaTime);

    /// <summary>
    /// Index 0 of the size is the width and 1 the height, which is what axis means throughout.
    /// </summary>
    static float Length(Image bar, int axis) => bar.rectangle.rect.size[axis];
    static void SetLength(Image bar, int axis, float length) => bar.rectangle.SetSize(axis, length);
}
