/*
 * Brings the hook home and ends the throw. Init takes the catch off the field, or sets off TNT,
 * and starts the way back; at its end Settle pays, and the change to MachineState_Normal calls
 * OnDestory, which judges the level. OnDestory also runs when ClearLevel cuts the way short.
 */
using Quenmoor;

namespace GoodMiner;

/// <summary>The claw comes back, the slower the heavier its catch. Then it shows whether the level is won or lost.</summary>
public class MachineState_Shrink(MachineCtrl ctrl, OreCtrl grabbed) : MachineStateBase(ctrl)
{
    const int TNT = 11;

    /// <summary>Canvas units.</summary>
    const float EmptyRest = -200, BlastReach = 400;

    Tween tween;
    /// <summary>
    /// Null for an empty claw, and after a blast.
    /// </summary>
    OreCtrl m_grabOre = grabbed;

    /// <summary>With nothing in the claw.</summary>
    public MachineState_Shrink(MachineCtrl ctrl) : this(ctrl, null) { }

    static LevelGManager level => GameManager.Instance.levelManager;
    static Transform field => GameManager.Instance.gameCanvas.transform;

    public override void Init()
    {
        if (m_grabOre is not null)
        {
            // Off the list, so CanBeWon won't count it again once it is paid.
            level.oreList.Remove(m_grabOre);
            if (m_grabOre.data.Type == TNT) Explode();
        }
        // Known as soon as the catch is held, before the money is paid. Plain squirrels are left
        // out because Settle pays nothing for them.
        if (m_grabOre is not null && m_grabOre.data.Type != Squirrel.Plain && GI.Data.LevelMoney + m_grabOre.data.Value >= GI.Data.TargetMoney) GoldMinerEnter.Instance.isWon = true;
        ShrinkLine();
    }

    void Explode()
    {
        var middle = new Vector2(m_grabOre.data.X, m_grabOre.data.Y);
        // FindAll returns a new list, so removing from oreList in the loop is allowed.
        foreach (OreCtrl ore in level.oreList.FindAll(ore => Vector2.Distance(Place(ore), middle) <= BlastReach))
        {
            level.oreList.Remove(ore);
            ore.ClearSelf();
        }
        GI.Effect.Create(PrefabConfig.Boom11, m_grabOre.view.transform.position, field);
        m_grabOre.ClearSelf();
        // From here on the claw comes back as an empty one.
        m_grabOre = null;
    }

    /// <summary>
    /// Squirrels walk, so their view tells where they are.
    /// </summary>
    static Vector2 Place(OreCtrl ore) => ore is Squirrel ? ore.view.rectTransform.anchoredPosition : new Vector2(ore.data.X, ore.data.Y);

    void ShrinkLine()
    {
        // From -1450 to -190 the way is 12.6; a mass of 2 divides the speed by 3, so the return
        // takes three times as long.
        float way = Vector2.Distance(ctrl.line.anchoredPosition, new Vector2(0, MachineCtrl.Rest)) / 100, speed = GI.Data.defaultSpeed;
        if (m_grabOre is not null)
        {
            GI.AudioMgr.PlayEffect(AudioConfig.Catch);
            Visrator.Instance.SetVibrator(1);
            if (m_grabOre is Squirrel squirrel) squirrel.KillAnimation();
            Transform caught = m_grabOre.view.transform;
            caught.SetParent(ctrl.oreHookRoot);
            caught.localPosition = new Vector3(0, -m_grabOre.data.Radius * 100, 0);
            speed /= m_grabOre.data.Mass + 1;
        }
        tween = ctrl.line.TweenAnchoredPositionAxis(1, m_grabOre is null ? EmptyRest : MachineCtrl.Rest, way / speed).Ease(Ease.Linear).OnEnd(EndShrinkLine);
    }

    void EndShrinkLine()
    {
        // Pay first: SetState calls OnDestory, which compares LevelMoney with the target.
        if (m_grabOre is not null) Settle();
        ctrl.SetState(typeof(MachineState_Normal));
    }

    /// <summary>Turns the catch into money.</summary>
    void Settle()
    {
        GI.AudioMgr.PlayEffect(AudioConfig.GetCoin);
        if (m_grabOre.data.Type == Squirrel.Plain) return;
        GI.Data.LevelMoney += m_grabOre.data.Value;
        GameObject blast = GI.Effect.Create(PrefabConfig.GoldCoinBlast, m_grabOre.view.transform.position, field);
        if (blast == null || PrefabConfig.MoneyFlyPrefab == null) return;
        GameObject money = Copy(PrefabConfig.MoneyFlyPrefab, blast.transform.position + Vector3.down * 5, Rotation.identity, GameManager.Instance.gameCanvas.levelMoenyText.transform);
        money.GetComponent<MoneyFly>().data = m_grabOre.data;
    }

    public override void OnDestory()
    {
        tween.Stop();
        // The catch is no longer in oreList, so ClearPool can't reach it.
        if (m_grabOre is not null && m_grabOre.view != null) Objects.Destroy(m_grabOre.view.gameObject);
        DataManager data = GI.Data;
        // The level was cleared while the claw was out, or its result is told already.
        if (level.oreList is null || data.CurState == CurState.End) return;
        bool isWon = data.LevelMoney >= data.TargetMoney;
        // Play goes on only with hooks left and enough still to earn. With 450 of 500 and no hook
        // left, the level is lost.
        if (!isWon && data.HookCount > 0 && level.CanBeWon) return;
        // Set before Lose, as LastHooks reads it while the hooks drop.
        data.CurState = CurState.End;
        if (isWon) GoldMinerEnter.Instance.Success();
        else level.Lose();
    }
}
