/*
 * Plays the life of one box. InitData drops it in and queues the idle clip, a tap shows the dialog
 * for its box type, and DisappearEffect plays the exit and destroys the object. isOpen is set as
 * the exit starts, so that a tap during it shows no dialog.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>A treasure box beside the road: it drops in, waits for a tap, and vanishes.</summary>
public class BoxPrefabClick : Component
{
    public ClipPlayer boxAni;
    public GameObject disappearEffectGo, appearEffectGo;

    /// <summary>A <see cref="BoxType"/>.</summary>
    public int boxType;

    /// <summary>It is on its way out.</summary>
    public bool isOpen;

    public void InitData(int boxType)
    {
        this.boxType = boxType;
        boxAni.CrossFade("Drop", 0.1f);
        StartTask(AppearEffect(0.25f));
        boxAni.Queue("Idel");
    }

    public IEnumerator AppearEffect(float waitTimer)
    {
        yield return Wait.Seconds(waitTimer);
        Copy(appearEffectGo, transform.position, Rotation.identity, transform);
    }

    public override void OnPointerClick(PointerEvent e)
    {
        if (!isOpen) UIMgr.Instance.ShowDlg(UIDlgId.TreasureBoxDlg, Params.Factory.Create(boxType));
    }

    public void DisappearEffect()
    {
        isOpen = true;
        boxAni.CrossFade("Disappear", 0.1f);
        StartTask(DestoryWaitCorotinue(boxAni.LengthOf("Disappear")));
    }

    public IEnumerator DestoryWaitCorotinue(float timer)
    {
        yield return Wait.Seconds(0.3f);
        Copy(disappearEffectGo, transform.position, Rotation.identity, transform);
        // The 0.3 seconds already waited are taken off, so the object goes when the clip ends: a
        // clip of 1 second gives 0.3 + 0.7.
        yield return Wait.Seconds(timer - 0.3f);
        Destroy(gameObject);
    }
}
