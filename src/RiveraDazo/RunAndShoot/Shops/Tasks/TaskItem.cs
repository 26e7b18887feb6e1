/*
 * Shows one of today's tasks and hands out its award. InitData stores the number; Refresh fetches
 * the table row and the progress from TaskMgr and sets texts, icons and sprites from them. A click
 * on a full task marks it as taken in TaskMgr, gives the award and refreshes the line. taskIndex
 * has to be a key of GetTaskDic, as Refresh needs the list kept there.
 */
namespace RunAndShootEnter;

/// <summary>A task, how far it is, and its award.</summary>
public class TaskItem : Component
{
    public int taskIndex;
    public Label mesText;
    public Image fillImage;
    public Label fillText;

    /// <summary>One of them shows the award: gold, power, a trail or gun, a body.</summary>
    public GameObject goldGo;
    public Label goldText;
    public GameObject liftGo;
    public Label liftText;
    public Image skinImage;
    public GameObject modeParent;
    GameObject mode;

    /// <summary>It was taken; or the button that takes it.</summary>
    public GameObject getGo, getHintGo;

    /// <summary>Of the button and of the line: as usual, and when the award waits.</summary>
    public Sprite[] getLoadSprite, loadSprite;
    TaskDlg dlg;
    bool isGet, isFull;
    TaskInfo info;
    List<int> _list;

    public void InitData(int index, TaskDlg dlg)
    {
        (taskIndex, this.dlg) = (index, dlg);
        Refresh();
    }

    public void Refresh()
    {
        (info, _list) = (TaskMgr.Instance.GetTaskInfo(taskIndex), TaskMgr.Instance.GetTaskList(taskIndex));
        string[] texts = RunAndShootEnter.Instance.tasks.Split('|');
        // The texts count from 0 and tasks from 1; a task beyond the texts leaves the label as it
        // was.
        if (taskIndex >= 1 && taskIndex <= texts.Length) mesText.text = string.Format(texts[taskIndex - 1], info.taskNumber);
        // Without the cast whole numbers would be divided, and 1 of 2 would fill 0 instead of 0.5.
        fillImage.fillAmount = (float)_list[0] / info.taskNumber;
        fillText.text = _list[0] + "/" + info.taskNumber;
        isGet = _list[1] == 1;
        isFull = _list[0] >= info.taskNumber;
        // The award's type picks the icon; once the award is taken, none is left.
        bool Shows(params AwardType[] kinds) => !isGet && kinds.Contains(info.awardType);
        goldGo.SetActive(Shows(AwardType.Gold));
        liftGo.SetActive(Shows(AwardType.Power));
        skinImage.gameObject.SetActive(Shows(AwardType.Gun, AwardType.Trailing));
        modeParent.SetActive(Shows(AwardType.PlayMode));
        getGo.SetActive(isGet);
        getHintGo.SetActive(!isGet);
        ShowAward();
        // Only a full task whose award is not taken gets look 1; a taken one goes back to 0.
        int look = !isGet && isFull ? 1 : 0;
        GetComponent<Image>().sprite = loadSprite[look];
        getHintGo.GetComponent<Image>().sprite = getLoadSprite[look];
    }

    void ShowAward()
    {
        switch (info.awardType)
        {
            case AwardType.Gold: goldText.text = Common.ConvertIntToString(awardGold); break;
            case AwardType.Power: liftText.text = info.awardNumber.ToString(); break;
            case AwardType.Trailing: skinImage.sprite = Exhibit.TrailIcon(info.awardNumber); break;
            case AwardType.Gun: skinImage.sprite = Exhibit.GunIcon(info.awardNumber); break;
            case AwardType.PlayMode: Exhibit.Put(ref mode, Exhibit.Body(info.awardNumber), modeParent.transform); break;
        }
    }

    /// <summary>
    /// A percentage of GetGoldNumber, cut to whole gold: 150 at level 3 gives 1.5 * 200 = 300.
    /// </summary>
    int awardGold => (int)(info.awardNumber / 100f * GetGoldNumber());

    /// <summary>What a hundred percent are: the more, the farther the player has come.</summary>
    public int GetGoldNumber()
    {
        int level = GameMgr.Instance.HeightestLevel;
        // Up to level 6 it is 200, then a quarter more with each level: level 8 gives 200 *
        // 1.5625, cut to 312. Past level 30 it grows evenly by 2000: level 31 gives 62000 - 10000
        // = 52000.
        return level < 6 ? 200 : level <= 30 ? (int)(200 * MathF.Pow(1.25f, level - 6)) : 2000 * level - 10000;
    }

    public void Btn_OnGetAwardClick()
    {
        if (isGet || !isFull) return;
        // Marks the task and saves it before the award is given; Refresh then finds isGet true,
        // and a further click ends at the check above.
        TaskMgr.Instance.GetAward(taskIndex);
        GetCurAward();
        Refresh();
    }

    /// <summary>
    /// Gold comes from the same awardGold that the label shows; other types pass their number on
    /// unchanged.
    /// </summary>
    public void GetCurAward() => Award.Give(info.awardType, info.awardType == AwardType.Gold ? awardGold : info.awardNumber);
    public void PlayEfffect() => SkinSys.Instance.ChangeModeAni();
}
