/*
 * Builds a line for each of today's tasks whenever it is enabled, and shows in each frame how long
 * the day still lasts. The lines are copies of itemGo that fill themselves in TaskItem.InitData.
 */
namespace RunAndShootEnter;

/// <summary>Today's tasks.</summary>
public class TaskDlg : PopUp
{
    public GameObject itemGo, group;
    public Label timeText;
    public List<GameObject> itemList;

    public override void OnEnable()
    {
        CreateItem();
        base.OnEnable();
    }

    public void CreateItem()
    {
        // The lines of the last opening have to go, or each opening would add another set below
        // them.
        foreach (GameObject old in itemList ??= new()) Destroy(old);
        itemList.Clear();
        foreach (int task in TaskMgr.Instance.GetTaskDic.Keys)
        {
            GameObject line = Copy(itemGo, group.transform);
            line.GetComponent<TaskItem>().InitData(task, this);
            line.SetActive(true);
            itemList.Add(line);
        }
    }

    public override void Update() => UpdateTimeText();

    public void UpdateTimeText()
    {
        DateTime now = KeptTime.now;
        // At 21:15:30 this shows 02:44:29, and in the last second of the day 00:00:00.
        timeText.text = RunAndShootEnter.Instance.nextTasks + ParseStringByInt(23 - now.Hour) + ":" + ParseStringByInt(59 - now.Minute) + ":" + ParseStringByInt(59 - now.Second);
    }

    public string ParseStringByInt(int i) => i.ToString("00");

    public void Btn_OnExitClick() => Shut();
}
