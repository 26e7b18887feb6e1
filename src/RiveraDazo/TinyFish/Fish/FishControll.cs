using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>Who comes into the sea, who swims in it, and who waits to be lent again. (The name is fixed.)</summary>
public class FishControll : Singleton<FishControll>
{
    readonly List<CsvFish> _upFishList = new(), _middleFishList = new(), _downFishList = new();

    /// <summary>In the order in which they appeared.</summary>
    readonly List<FishArmature> _fishArmatures = new();

    /// <summary>The player's.</summary>
    public FishEntity mainFishEntity;
    readonly FishSceneData _sceneData = new();

    /// <summary>Of a fish that comes from a pool.</summary>
    Vector3 _scall = Vector3.one;
    readonly Dictionary<string, List<FishArmature>> _fishDictionary = new();
    readonly Dictionary<string, List<MainFish>> _mainFishDictionary = new();
    GameObject _fishArmatureGo, _mainFishGo;

    /// <summary>So many may still be fast, or shy, in this level.</summary>
    int _maxSpeed, _maxAuto;

    public List<FishArmature> fishArmatures => _fishArmatures;
    internal FishSceneData sceneData => _sceneData;

    public void CreateFishScene(CsvFishScene scene)
    {
        ClearFishArmature();
        int count = Fill(_upFishList, scene.upFish) + Fill(_middleFishList, scene.middleFish) + Fill(_downFishList, scene.downFish);
        _maxSpeed = _maxAuto = (int)(count * 0.05f) + 1;
        _sceneData.InitScene(scene, count);
    }

    /// <returns>How many there are to eat, with those who come back.</returns>
    static int Fill(List<CsvFish> lane, List<int> pairs)
    {
        lane.Clear();
        int count = 0;
        if (pairs.Count < 3) return 0;
        for (int i = 0; i + 1 < pairs.Count; i += 2)
        {
            CsvFish row = DataManager.Instance.GetFishById(pairs[i].ToString());
            for (int j = 0; j < pairs[i + 1]; j++)
            {
                lane.Add(row);
                count += Math.Max(row.lifeTime, 0) + 1;
            }
        }
        return count;
    }

    public FishEntity GetUpFishEntity() => Next(_upFishList, 1);
    public FishEntity GetMiddleFishEntity() => Next(_middleFishList, 2);
    public FishEntity GetDownFishEntity() => Next(_downFishList, 3);

    FishEntity Next(List<CsvFish> lane, int storey)
    {
        if (lane.Count == 0) return null;
        var entity = new FishEntity { fishStorey = storey };
        entity.InitFromCsv(lane[0]);
        lane.RemoveAt(0);
        if (GetRange() && _maxSpeed >= 1)
        {
            entity.initValue = (int)(entity.initValue * 1.5f);
            entity.speed = (int)(entity.speed * 1.5f);
            _maxSpeed--;
        }
        else if (GetRange() && _maxAuto >= 1)
        {
            entity.initValue = (int)(entity.initValue * 1.5f);
            entity.isAuto = true;
            _maxAuto--;
        }
        return entity;
    }

    /// <summary>True half of the time.</summary>
    public bool GetRange() => Chance.Range(-100, 100) < 0;

    /// <summary>A fish of this kind, in the sea and with a number; null without a template.</summary>
    public FishArmature GetFishArmature(string name, Transform parent)
    {
        FishArmature fish = Lend(_fishDictionary, name, parent, ref _fishArmatureGo, "FishArmatureGo");
        if (fish == null) return null;
        fish.BindingFishGradView(FishGameTextManager.Instance.GetFishGradeView());
        fish.SetGradPosition();
        _fishArmatures.Add(fish);
        return fish;
    }

    /// <summary>A body for the player, without a number; null without a template.</summary>
    public MainFish GetMainFishArmature(string name, Transform parent)
    {
        MainFish fish = Lend(_mainFishDictionary, name, parent, ref _mainFishGo, "MainFishGo");
        if (fish != null && fish.armatureComponent != null) fish.armatureComponent.sortingOrder = 1;
        return fish;
    }

    T Lend<T>(Dictionary<string, List<T>> pool, string name, Transform parent, ref GameObject holder, string holderName) where T : FishArmature
    {
        if (pool.TryGetValue(name, out List<T> idle))
        {
            T fish = idle[0];
            idle.RemoveAt(0);
            if (idle.Count == 0) pool.Remove(name);
            fish.gameObject.SetActive(true);
            fish.transform.localScale = _scall;
            return fish;
        }
        GameObject template = FishSourceManager.Instance.GetFishGameObject(name);
        if (template == null) return null;
        if (holder == null)
        {
            holder = new GameObject(holderName);
            holder.transform.SetParent(parent, false);
        }
        return Copy(template, holder.transform).AddComponent<T>();
    }

    static void Keep<T>(Dictionary<string, List<T>> pool, T fish) where T : FishArmature
    {
        string name = fish.fishEntity.name;
        if (!pool.TryGetValue(name, out List<T> idle)) pool.Add(name, idle = new());
        idle.Add(fish);
        fish.gameObject.SetActive(false);
    }

    /// <summary>Back to its pool. One that still swims in the sea counts as eaten.</summary>
    public void ReturnFishArmature(FishArmature fish)
    {
        if (fish == null) return;
        fish.armatureComponent.player.Stop(Config.AnimationNameConst.stand);
        Keep(_fishDictionary, fish);
        FishGameTextManager.Instance.ReturnFishGradeView(fish.UnBindingFishGradeView());
        if (_fishArmatures.Remove(fish)) _sceneData.RemoveEntity(fish.fishEntity);
    }

    public void ReturnMainFishArmature(MainFish fish) => Keep(_mainFishDictionary, fish);

    /// <summary>All go back, and nobody counts as eaten.</summary>
    public void ClearFishArmature()
    {
        while (_fishArmatures.Count > 0)
        {
            FishArmature fish = _fishArmatures[0];
            _fishArmatures.RemoveAt(0);
            ReturnFishArmature(fish);
        }
    }

    public void ClearAll()
    {
        ClearFishArmature();
        _fishDictionary.Clear();
        _mainFishDictionary.Clear();
    }

    public void StopAllFish()
    {
        foreach (FishArmature fish in _fishArmatures) fish.Stop();
    }

    /// <summary>Whoever swims one over the other drifts apart, so that all numbers can be read.</summary>
    internal void MakeRoom()
    {
        for (int i = 0; i < _fishArmatures.Count; i++)
            for (int j = i + 1; j < _fishArmatures.Count; j++) _fishArmatures[i].MakeRoom(_fishArmatures[j]);
    }

    public string GetTargetData() => _sceneData.GetTargetData();
    public bool GetIsEndGame => _sceneData.GetIsEndGame();
}
