/*
 * Builds a level's road and items in the scene, from stored text or from the random generator,
 * lets pieces and items be added or taken away, and writes the result back. LoadRoad clears the
 * old level with Reset, then Show lays the pieces first and the items after them, because an item
 * is placed by its distance along roadList. levelList holds the names that get saved, roadList the
 * pieces made from them. SaveRoad writes levelList and itemInfoList, so a change made only to an
 * object in the scene is not kept.
 */
namespace StackLadderEnter;

/// <summary>Lays out a level to look at and change, and writes it down. The game itself never uses it.</summary>
public class RoadLoad : SingletonMonoBehavior<RoadLoad>
{
    public GameType curGameType = GameType.StackRoller;
    public RoadLoadModel m_model;
    public string level = "1";
    public List<string> levelList = new();
    public List<Spline> roadList = new();
    public List<RoadItemInfo> itemInfoList = new();
    /// <summary>
    /// The sum of the lengths in roadList. Whatever adds or removes a piece must change it too.
    /// </summary>
    public float totalLength;

    /// <summary>A free path.</summary>
    public List<Vector3> posList = new(), splinePoints = new();
    public List<GameObject> prefabList = new();
    public string roadType, itemName;

    /// <summary>
    /// The name that the road and its items are both stored under: level "1" gives "Level_1".
    /// </summary>
    string file => "Level_" + level;

    public void LoadRoad()
    {
        string type = curGameType.ToString();
        // Level and Item load alike: road and items both come from the stored text.
        if (m_model != RoadLoadModel.Random)
        {
            Reset();
            Show(RoadLoadMgr.Instance.LoadLevel(type, file, ' '), RoadLoadMgr.Instance.LoadItem(type, file, ' '));
            return;
        }
        // Leaves before Reset, so for another type the level on view stays as it is.
        if (curGameType != GameType.StackRoller) return;
        var random = Util.AddMissingComponent<StackRollerRandom>(gameObject);
        random.Init();
        // The level must be a whole number here, as it seeds the draws. int.Parse throws on other
        // text, before Reset has cleared anything.
        random.RandomLevel(curGameType, int.Parse(level));
        Reset();
        Show(random.roadList, random.itemList);
    }

    void Show(List<string> pieces, List<ItemData> items)
    {
        // A copy, so that later edits do not reach the caller's list. It holds all the names at
        // once, which is why AddRoadLine is told not to add them again.
        levelList = [.. pieces];
        foreach (string piece in pieces)
        {
            GameObject template = ObjectPool.Instance.GetPrefab(curGameType + "/Roads/" + piece);
            // A name without a template is passed over but stays in levelList, and so is saved
            // again.
            if (template != null) AddRoadLine(template, true);
        }
        itemInfoList.Clear();
        foreach (ItemData item in items) AddItem(item.name, item.distance);
    }

    public void SaveRoad()
    {
        if (m_model == RoadLoadModel.Random) return;
        RoadLoadMgr.Instance.SaveLevel(curGameType.ToString(), file, levelList);
        // The object's name must stay the bare name that AddItem gave it, because loading finds
        // the prefab by it.
        RoadLoadMgr.Instance.SaveItem(curGameType.ToString(), file, itemInfoList.ConvertAll(i => new ItemData { name = i.item.name, distance = i.progress }));
    }

    public void Reset()
    {
        posList.Clear();
        splinePoints = [Vector3.zero];
        levelList.Clear();
        foreach (Spline piece in roadList) DestroyNow(piece.gameObject);
        roadList.Clear();
        totalLength = 0;
        ResetItem();
    }

    /// <param name="isLoad">Its name is in the list already.</param>
    public void AddRoadLine(GameObject template, bool isLoad)
    {
        GameObject made = Copy(template, transform);
        made.name = template.name;
        Spline piece = made.GetComponent<Spline>();
        if (piece != null)
        {
            // Join gets the pieces laid so far, so the new one goes into roadList only afterwards.
            RoadProxy.Join(piece, roadList);
            made.SetActive(true);
            roadList.Add(piece);
            totalLength += piece.length;
        }
        if (!isLoad) levelList.Add(template.name);
        SplineProxy rails = made.GetComponent<SplineProxy>();
        if (rails != null) rails.RefreshItem();
    }

    public void RemoveRoadLine()
    {
        if (levelList.Count == 0) return;
        levelList.RemoveAt(levelList.Count - 1);
        // A name without a template has no piece.
        if (roadList.Count == 0) return;
        // The length is read from the piece itself, so this comes before it is destroyed.
        totalLength -= roadList[^1].length;
        DestroyNow(roadList[^1].gameObject);
        roadList.RemoveAt(roadList.Count - 1);
    }

    public void AddItem(string item, float progress)
    {
        GameObject template = LocalAssetMgr.Instance.Load_Prefab(curGameType + "/Item/" + item);
        if (template == null) return;
        GameObject made = Copy(template, transform);
        made.name = item;
        itemInfoList.Add(new RoadItemInfo { item = made, progress = progress });
        SetItem(made, progress);
    }

    public void SetItem(GameObject item, float distance)
    {
        // Works from the road as it is at the call, so the pieces must be laid first.
        var proxy = Util.AddMissingComponent<ItemProxy>(item);
        proxy.Init();
        proxy.Reset();
        proxy.SetTotalProgress(roadList, distance);
    }

    public void RemoveItem(GameObject item)
    {
        // Out of the list first, so that SaveRoad never asks a destroyed object for its name.
        itemInfoList.RemoveAll(i => i.item == item);
        DestroyNow(item);
    }

    public void ResetItem()
    {
        foreach (RoadItemInfo info in itemInfoList) DestroyNow(info.item);
        itemInfoList.Clear();
    }

    /// <summary>
    /// A copy: later changes to posList show in splinePoints only after another call.
    /// </summary>
    public void RefreshLevel() => splinePoints = [.. posList];
}
