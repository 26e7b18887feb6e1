/*
 * Puts a dragon's prefab below this object, sets its parts swinging in turn and watches for the
 * cut that completes it. Start listens for cuts before it gathers the parts and begins Swing;
 * OnDestroy undoes both the listening and the waiting tweens.
 */
using System.Collections;

namespace SwordCutRun;

/// <summary>A dragon, whose parts swing one after another. Who cuts all of them is praised.</summary>
public class DragonParentCtrl : Component
{
    const float Rest = 0.2f;

    [NotStored] public List<DragonItemCtrl> dragonItemCtrlList = new();

    /// <summary>Seconds from one part to the next.</summary>
    public float disTime = 0.5f;

    public EnumDragonType dragonType = EnumDragonType.kLongDragon;

    bool m_isOver;
    readonly List<Tween> m_twList = new();

    public override void Start()
    {
        MainCtxEvtManager.AddEvtListener(MainEventDefine.CHECK_PERFECT_CUT, CheckPerfectCutCallback);
        // Any value other than kLongDragon gets the second prefab.
        GameObject prefab = dragonType == EnumDragonType.kLongDragon ? GameMgr.Instance.dragonPrefab1 : GameMgr.Instance.dragonPrefab2;
        dragonItemCtrlList.AddRange(prefab.PutBelow(transform).GetComponentsInChildren<DragonItemCtrl>());
        StartTask(Swing());
    }

    IEnumerator Swing()
    {
        yield return Wait.Seconds(Rest);
        // With disTime at 0.5, the third part begins 0.2 + 2 * 0.5 = 1.2 seconds after Start.
        foreach ((int i, DragonItemCtrl part) in dragonItemCtrlList.Index()) m_twList.Add(Tweens.Later(disTime * i, () => part.isRotate = true));
    }

    public void CheckPerfectCutCallback(object data)
    {
        // The event does not say whose item was cut, so the dragon asks its own parts; m_isOver
        // keeps later cuts from praising it again.
        if (m_isOver || dragonItemCtrlList.Exists(part => !part.IsCut)) return;
        SoundMgr.Instance.PlayAudio(5, 1, false);
        MainCtxEvtManager.PubEvt(MainEventDefine.SHOW_PERFECT_CUT, null);
        m_isOver = true;
    }

    public override void OnDestroy()
    {
        MainCtxEvtManager.RemoveEvtListener(MainEventDefine.CHECK_PERFECT_CUT, CheckPerfectCutCallback);
        foreach (Tween tween in m_twList) tween.Stop();
        m_twList.Clear();
    }
}
