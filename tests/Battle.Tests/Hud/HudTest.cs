/*
 * Builds the surroundings that the bar tests share: a stage with its hub, a canvas with the
 * manager, and a style that fills bars at one length a second. Derived tests create bars with Hud
 * and values with Values, then step a frame and call InitializeAfterLoad themselves.
 */
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Battle;

namespace Battle.Tests;

/// <summary>A stage with bars made by hand, 100 long and filled.</summary>
public abstract class HudTest : EngineTest
{
    protected readonly BattleHudManager manager;

    protected HudTest()
    {
        GameObjectPool.Initialize();
        var hub = new GameObject("Stage").AddComponent<BattleComponentHub>();
        var sheet = new GameObject("Bars", typeof(Canvas), typeof(CanvasScaler));
        sheet.transform.SetParent(hub.transform, false);
        manager = hub.hudManager = sheet.AddComponent<BattleHudManager>();
        manager.style = new BattleHudStyle { direction = BattleHudStyle.Direction.Fill, animatSpeed = 1 };
    }

    protected T Hud<T>(BattleHudData data) where T : BattleHud
    {
        var holder = new GameObject("Hud", typeof(Rectangle));
        holder.transform.SetParent(manager.transform, false);
        // The component is added before its images exist, so the fields are assigned right after,
        // and the data last. The data may be null for a bar without an actor.
        var hud = holder.AddComponent<T>();
        (hud.hp_bg, hud.hp_di, hud.hp_bar, hud.mp_bg, hud.mp_bar) = (Bar(hud), Bar(hud), Bar(hud), Bar(hud), Bar(hud));
        hud.root = hud.buffList = hud.transform;
        hud.SetData(data);
        return hud;
    }

    protected static Image Bar(Component parent, string name = "bar")
    {
        var bar = new GameObject(name, typeof(Rectangle)).AddComponent<Image>();
        bar.transform.SetParent(parent.transform, false);
        // At a width of 100, a width read back is also a percentage.
        bar.rectangle.sizeDelta = new Vector2(100, 10);
        bar.type = Image.Type.Filled;
        bar.fillMethod = Image.FillMethod.Horizontal;
        return bar;
    }

    /// <summary>
    /// The shield's maximum equals that of the hit points, so both bars have the same scale.
    /// </summary>
    protected static BattleHudData Values(double hp, double max = 1000) => new() { hp = hp, hp_max = max, mp = 20, mp_max = 100, sp_max = (float)max };
}
