/*
 * Shows the day's tasks as rows and lets the player claim their rewards. The first OnShow creates
 * the rows from maskConfig, and later ones refresh them; a row's index links it to the config,
 * data.tasks and data.maskGot. Update asks BeginDay in each frame, so a day that changes while the
 * dialog is open refreshes the rows too. Claim marks a task as paid and refreshes again.
 */
namespace RuduvOdururoEnter;

/// <summary>The tasks of the day. (Here "mask" stands for "task": the names are fixed.)</summary>
public class MaskDlg : BaseDlg
{
    const int Icons = 5;

    /// <summary>Numbers of the statistics' events.</summary>
    const int TaskEvents = 26;

    /// <summary>How long they still last. The first one is kept and hidden: it has no leading zeros.</summary>
    public Label _time, left;
    public int sec, min, hour;
    public ClipPlayer anim;
    public GameObject _maskInfo;
    public Transform parent;
    public List<MaskInfo> maskInfos = new();
    public MaskConfig maskConfig;

    static AppData data => AppData.Instance;

    public override void OnShow(object param)
    {
        maskConfig = ConfigManager.Instance.maskConfig;
        data.BeginDay();
        // Children of parent stand for finished rows, so it must be empty before the first call.
        if (parent.childCount > 0) Refresh();
        else Create();
        base.OnShow(param);
        CountDown();
    }

    public override void Update()
    {
        if (data.BeginDay()) Refresh();
        CountDown();
    }

    void CountDown()
    {
        DateTime now = Clock.localNow;
        // Update comes here in every frame, but the texts change once a second.
        if (now.Second == sec && now.Minute == min && now.Hour == hour && _time.text != "") return;
        (hour, min, sec) = (now.Hour, now.Minute, now.Second);
        // It counts down to 23:59:59: at 21:55:52 _time gets 2:4:7 and left 2:04:07.
        _time.text = $"{23 - hour}:{59 - min}:{59 - sec}";
        left.text = $"{23 - hour}:{59 - min:00}:{59 - sec:00}";
    }

    public void Create()
    {
        for (int i = 0; i < maskConfig.infos.Count; i++)
        {
            var row = Copy(_maskInfo, parent).GetComponent<MaskInfo>();
            row.index = i;
            row.maskImage.sprite = GameInfo._instance.maskSprites[i];
            row.GetBtn.onClick.AddListener(() => Claim(row));
            maskInfos.Add(row);
        }
        Refresh();
    }

    public void Refresh()
    {
        foreach (MaskInfo row in maskInfos)
        {
            int i = row.index;
            Constants.Mask task = maskConfig.infos[i];
            (int done, int wanted) = data.tasks[i];
            // A task pays diamonds if diaNum is not 0, and coins otherwise, never both.
            bool paysDiamonds = task.diaNum != 0, isReady = data.IsTaskReady(i), isGot = data.maskGot[i] == 1;
            row.gameObject.SetActive(data.maskIndex.Contains(i));
            (row.maskName.text, row.maskInfo.text) = (task.maskName, task.maskInfo);
            row.dia.SetActive(paysDiamonds);
            row.coin.SetActive(!paysDiamonds);
            row.reward.text = (paysDiamonds ? task.diaNum : task.coinNum).ToString();
            row.IsGot.SetActive(isGot);
            row.GetBtn.gameObject.SetActive(isReady);
            row.Not.SetActive(!isGot && !isReady);
            // Without the cast 3 of 4 would give 0 instead of 0.75.
            row.slider.fillAmount = done / (float)wanted;
            row.show.text = done + "/" + wanted;
        }
        // After a claim others may still wait.
        MainLayer._instance.CheckMask();
    }

    void Claim(MaskInfo row)
    {
        Constants.Mask task = maskConfig.infos[row.index];
        bool paysDiamonds = task.diaNum != 0;
        TopDlg top = TopDlg._instance;
        UIAnimPool._instance.Create(paysDiamonds ? 0 : 1, row.reward.transform.position, paysDiamonds ? top.diamondsImg : top.coinImg, Icons, paysDiamonds ? task.diaNum : task.coinNum, null, null, false);
        // It must be set before Refresh, which reads it to show the row as taken.
        data.maskGot[row.index] = 1;
        Refresh();
        // Row 0 sends event 26 and calls itself task 1.
        SDKControl.Instance.DoStatistics((row.index + TaskEvents).ToString(), "任务" + (row.index + 1) + "领取奖励");
    }

    public void OnBtnListener(object button)
    {
        SoundManager.Instance.Play(SoundId.UIBtn);
        if (((GameObject)button).name != "HideBtn") return;
        anim.Play("TankShopDlg_Exit");
        // The dialog is hidden when its exit clip has ended, or the clip would not be seen.
        StartTask(UIManager.Instance.AnimListener(anim, "TankShopDlg_Exit", () => UIManager.Instance.HideDlg<MaskDlg>(false)));
    }
}
