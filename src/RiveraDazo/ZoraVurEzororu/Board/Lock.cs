namespace ZoraVurEzororu;

/// <summary>Keeps a part of the board shut until a wave opens it.</summary>
public class Lock : Component
{
    const string Opened = "26600112";

    /// <summary>To be seen while it is shut.</summary>
    public Transform LockTransform;
    public Label UnlockText;

    /// <summary>The areas behind it.</summary>
    public List<BoxArea> lockBoxArea = new();
    [NotStored] public bool isUnlock;
    public Transform lockIcon;

    /// <summary>It rattles for the last time; its areas are still shut.</summary>
    bool isOpening;

    public override void Start()
    {
        SetAreas(false);
        LockTransform.gameObject.SetActive(true);
        UnlockText.text = CSVManager.Instance.GetLang(Opened);
        UnlockText.gameObject.SetActive(false);
    }

    void SetAreas(bool open)
    {
        isUnlock = open;
        foreach (BoxArea area in lockBoxArea) area.isUnlock = open;
    }

    Tween Rattle()
    {
        Tweens.Stop(lockIcon);
        lockIcon.localEulerAngles = Vector3.zero;
        return lockIcon.PunchRotation(new Vector3(0, 0, 40), 0.3f);
    }

    /// <summary>Somebody wants in.</summary>
    public void Refuse()
    {
        if (!isOpening) Rattle();
    }

    public void Unlock(Action onComplete)
    {
        isOpening = true;
        Rattle().OnEnd(() => Open(onComplete));
    }

    void Open(Action onComplete)
    {
        LockTransform.gameObject.SetActive(false);
        UnlockText.gameObject.SetActive(true);
        lockIcon.TweenScale(0, 0.1f).OnEnd(() =>
        {
            SetAreas(true);
            isOpening = false;
            lockIcon.gameObject.SetActive(false);
            GameManager.Instance.moneyNumber = GameManager.Instance.moneyNumber;
            this.Delay(0.3f, () =>
            {
                UnlockText.gameObject.SetActive(false);
                onComplete();
            });
        });
    }
}
