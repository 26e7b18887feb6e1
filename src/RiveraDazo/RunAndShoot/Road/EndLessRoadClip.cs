namespace RunAndShootEnter;

/// <summary>Lays one segment after the other: those of the stage, or any without end.</summary>
public class EndLessRoadClip : Component
{
    public static EndLessRoadClip Instance;

    /// <summary>Kept as 1 once the guide segment lies behind the player.</summary>
    public static string Key_RunAndShooting_4_0_GuideStr = "Key_RunAndShooting_4_0_GuideStr";

    public bool isPassGuide;
    StageInfo _stageInfo;
    public Transform firstRoadPos;

    /// <summary>Templates of all segments. Stages name them by their place.</summary>
    public List<GameObject> roadItemList = new();

    /// <summary>Segments laid so far.</summary>
    public int curRoadNumber;
    public List<RoadItem> roadItems = new();

    public override void Awake() => Instance = this;

    public void InitData(StageInfo info)
    {
        (_stageInfo, curRoadNumber) = (info, 0);
        roadItems.Clear();
        isPassGuide = Preferences.GetInt(Key_RunAndShooting_4_0_GuideStr) == 1;
        Log.Info("isPassGuide" + isPassGuide);
        CreateRoadItem(firstRoadPos, isPassGuide);
    }

    /// <summary>From the start to the end of the last segment; an endless road counts as one segment.</summary>
    public float LengthOf(StageInfo stage)
    {
        float length = 0;
        foreach (int id in stage.levelItemId ?? [])
            if (id >= 0 && id < roadItemList.Count) length += roadItemList[id].GetComponent<RoadItem>().createTransform.localPosition.z;
        return length > 0 ? length : 1;
    }

    /// <param name="createTrans">Where it begins.</param>
    public void CreateRoadItem(Transform createTrans, bool isPassGuide)
    {
        int n = curRoadNumber++;
        if (_stageInfo.roadType == RoadType.EndLess)
        {
            // Kept: the last one is never laid.
            int count = roadItemList.Count - 1;
            int id = n == 0 && !isPassGuide
                ? roadItemList.FindIndex(0, Math.Max(count, 0), segment => segment.GetComponent<RoadItem>().roadItemType == RoadItemType.Guide)
                : count > 0 ? Chance.Range(0, count) : -1;
            if (id >= 0) CreateGameObject(createTrans, id);
            return;
        }
        List<int> items = _stageInfo.levelItemId ?? [];
        Log.Info("具体关卡" + curRoadNumber + "," + items.Count);
        if (n < items.Count) CreateGameObject(createTrans, items[n]);
    }

    public void CreateGameObject(Transform trans, int id)
    {
        Log.Info("道路id == " + id);
        if (id < 0 || id >= roadItemList.Count)
        {
            Log.Error("stage " + _stageInfo.stageId + " names segment " + id + ", but there are only " + roadItemList.Count);
            return;
        }
        GameObject segment = Copy(roadItemList[id], transform);
        Log.Info("道路name== " + segment.name);
        (segment.transform.position, segment.transform.localScale, segment.transform.localRotation) = (trans.position, Vector3.one, Rotation.identity);
        segment.SetActive(true);
        roadItems.Add(segment.GetComponent<RoadItem>());
    }

    public void PassGuide()
    {
        isPassGuide = true;
        Preferences.SetInt(Key_RunAndShooting_4_0_GuideStr, 1);
    }
}
