namespace ZoraVurEzororu;

/// <summary>The board with all barracks, and what they cost.</summary>
public partial class BuyBarracksManager : GandryMonoSingleton<BuyBarracksManager>
{
    const string Pool = "Barracks";

    [NotStored] public List<BoxArea> BoxAreaList = new();
    [NotStored] public List<CreatBarracks> allBarracks = new();

    /// <summary>Bought in this level.</summary>
    [NotStored] public int hadBuyAnimalNumber;

    /// <summary>Of a barracks that is bought without one. It rises with the purchases.</summary>
    public int currentCreatGameLevel = 1;

    public int buyPrice => 100 + 30 * hadBuyAnimalNumber;

    /// <summary>The more were bought, the more a sale brings.</summary>
    public int SalePrice(int level) => (int)(MathF.Pow(2, level - 1) * (buyPrice * 0.6f));

    public int upgradeBuyBtnNeedBuyNumber => NeededAt(currentCreatGameLevel);
    public int currentAnimalLevelHadBuyNumber => Math.Max(0, hadBuyAnimalNumber - Enumerable.Range(1, currentCreatGameLevel - 1).Sum(NeededAt));

    static int NeededAt(int buyingLevel) => 90 * buyingLevel - 40;

    public override void Start() => InitBoxArea();

    public void GetBoxArea() => BoxAreaList = [.. GandryToolKit.Instance.GetCurrentLevel<LevelEnter>().map.barracksBoxAreaParent.GetComponentsInChildren<BoxArea>()];
    public void InitBoxArea() => BoxAreaList.ForEach(area => area.Init());

    /// <summary>The areas of a row; the first row is the upper one.</summary>
    public List<BoxArea> Row(int row) => BoxAreaList.GetRange(row * BoxAreaList.Count / EnemyManager.Rows, BoxAreaList.Count / EnemyManager.Rows);

    /// <summary>Nobody guards this row.</summary>
    public bool IsOpen(int row) => Row(row).TrueForAll(area => area.isFree);

    public bool BoxAreaIsFull() => !BoxAreaList.Exists(area => area.isFree);

    /// <summary>The last two areas whose barracks could be merged.</summary>
    public (BoxArea first, BoxArea second)? FindPair()
    {
        (BoxArea, BoxArea)? found = null;
        List<BoxArea> taken = BoxAreaList.FindAll(area => area.canDragGameObject != null);
        for (int i = 0; i < taken.Count; i++)
            for (int j = i + 1; j < taken.Count; j++)
                if (taken[i].canDragGameObject.barracks.IsLike(taken[j].canDragGameObject.barracks)) found = (taken[i], taken[j]);
        return found;
    }

    /// <summary>Puts a bought barracks on the first free area. The caller has paid.</summary>
    /// <param name="level">0 stands for the present buying level.</param>
    public void CreatOneAnimalToBoxArea(Profession profession, int level)
    {
        if (level == 0) level = currentCreatGameLevel;
        BoxArea free = PlaceOfLesson();
        if (free == null) free = BoxAreaList.Find(area => area.isFree);
        if (free != null) Place(free, profession, level);
        // Kept: it counts as bought, also where no area is free.
        hadBuyAnimalNumber++;
        if (currentAnimalLevelHadBuyNumber >= upgradeBuyBtnNeedBuyNumber) currentCreatGameLevel = Math.Min(currentCreatGameLevel + 1, GameManager.Instance.barracksMaxLevel);
        TeachAfterBuy();
    }

    /// <summary>A new one pops up on its area.</summary>
    public CreatBarracks Place(BoxArea area, Profession profession, int level)
    {
        CreatBarracks made = GetOneAnimal(profession, level, area.transform);
        area.AddGameObject(made.GetComponent<CanDragGameObject>());
        made.transform.localScale = Vector3.zero;
        made.transform.TweenScale(1, 0.2f).Ease(Ease.BackOut);
        return made;
    }

    public CreatBarracks GetOneAnimal(Profession profession, int level, Transform parent)
    {
        var holder = ObjectPoolManager.Instance.Spawn(Pool).GetComponent<CreatBarracks>();
        holder.transform.SetParent(parent, true);
        holder.transform.localPosition = Vector3.zero;
        holder.Creat(profession, level);
        allBarracks.Add(holder);
        return holder;
    }

    public void RemoveAnimal(CreatBarracks holder)
    {
        allBarracks.Remove(holder);
        ObjectPoolManager.Instance.DeSpawn(Pool, holder.gameObject, true);
    }

    public void RemoveAllAnimal()
    {
        while (allBarracks.Count > 0) RemoveAnimal(allBarracks[0]);
    }
}
