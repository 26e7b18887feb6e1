/*
 * Shows one hero's lock and passes clicks to SkinDlg.Select. A locked hero hands over UnLock as
 * the action to run after payment, and UnLock returns to Select once its animation is done.
 */
namespace DovoriDozezoriEnter;

/// <summary>A hero in the dialog of heroes.</summary>
public class SkinItem : Component
{
    /// <summary>Stands a little higher while it is looked at.</summary>
    public GameObject center;
    public int id, pricet;
    public GameObject lockObj, select, use;
    public ClipPlayer lockAnim;
    public ParticleSystem lock_1;

    static AppData data => AppData.instance;

    public void Init(SkinConfig table)
    {
        lock_1.gameObject.SetActive(false);
        lockObj.SetActive(!data.lockPlayerBool[id]);
        pricet = table.GetInfo(id).price;
    }

    public void BtnClickList(GameObject button)
    {
        SoundManager.instance.Play(SoundId.UIBtn);
        bool isOwned = data.lockPlayerBool[id];
        // Nothing is unlocked here: UnLock is only handed over, and runs when the buy button has
        // taken the money.
        SkinDlg.instance.Select(id, isOwned, isOwned ? null : UnLock);
    }

    /// <summary>
    /// Takes no money itself, so the dialog can also use it for the present.
    /// </summary>
    public void UnLock()
    {
        SDKControl.Instance.Count("5", "skinUnlock", ("skin", id));
        lockAnim.Play("LockAnim");
        StartTask(UIManager.instance.AnimListener(lockAnim, "LockAnim", () =>
        {
            SoundManager.instance.Play(SoundId.unlock_skin);
            lock_1.gameObject.SetActive(true);
            lock_1.Play();
            lockObj.SetActive(false);
            // Ownership is stored only after the animation; Select then puts the hero on.
            data.lockPlayerBool[id] = true;
            SkinDlg.instance.Select(id, true, null);
        }));
    }
}
