using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>Holds the templates of all fish. The rest is a queue of fish that no level asks for.</summary>
public class FishFactory : Component
{
    public List<GameObject> fishLists = new();
    [NotStored] public List<FishEntity> _fishEntitys = new();
    [NotStored] public int fishCount;

    /// <param name="pairs">Each a fish's number and how many.</param>
    public void Init(List<int> pairs)
    {
        _fishEntitys.Clear();
        for (int i = 0; i + 1 < pairs.Count; i += 2)
            for (int j = 0; j < pairs[i + 1]; j++)
            {
                var entity = new FishEntity();
                entity.InitFromCsv(DataManager.Instance.GetFishById(pairs[i].ToString()));
                _fishEntitys.Add(entity);
            }
        fishCount = _fishEntitys.Count;
    }

    public FishEntity GetFishEntity()
    {
        if (_fishEntitys.Count == 0) return null;
        FishEntity first = _fishEntitys[0];
        _fishEntitys.RemoveAt(0);
        return first;
    }
}
