/*
 * Holds one GandryObjectPool per key, each on a child object of its own. Awake makes the pools for
 * the fixed keys, and Start adds one for each Profession under "Character_" and its name. Callers
 * borrow with Spawn and give back with DeSpawn under the same key, while Show does both for an
 * effect with a time limit.
 */
using System.Collections;

namespace ZoraVurEzororu;

/// <summary>Lends squads, units, barracks, effects and sound sources.</summary>
public class ObjectPoolManager : GandryMonoSingleton<ObjectPoolManager>
{
    static readonly string[] keys = ["Barracks", "CharacterTeam", "MergeEffect", "GenerateSoldierEffect", "AudioSource", "TherapeuticEffect", "HitEffect"];

    [NotStored] public Dictionary<string, GandryObjectPool> allPool = new();

    /// <summary>Of requests to fill a pool, so that each begins a little later.</summary>
    int index;

    static GameObject Template(string key) => ZoraVurEzororuEnter.allPrefabs.GetPrefab(key);

    public override void Awake()
    {
        base.Awake();
        foreach (string key in keys) AddOnePool(key, Template(key));
    }

    public override void Start()
    {
        foreach (Profession profession in Enum.GetValues<Profession>()) AddOnePool("Character_" + profession, Template("Character_" + profession));
    }

    /// <summary>
    /// Each key can be added once, because Dictionary.Add throws on a second.
    /// </summary>
    public void AddOnePool(string key, GameObject template)
    {
        var holder = new GameObject(key);
        holder.transform.SetParent(transform, false);
        var pool = holder.AddComponent<GandryObjectPool>();
        (pool.key, pool.Object) = (key, template);
        allPool.Add(key, pool);
    }

    /// <summary>
    /// An unknown key is logged and gives null, whereas DeSpawn throws on one.
    /// </summary>
    public GameObject Spawn(string key)
    {
        if (allPool.TryGetValue(key, out GandryObjectPool pool)) return pool.Spawn();
        Log.Error("不存在这个对象池 ==》" + key);
        return null;
    }

    public void DeSpawn(string key, GameObject target, bool isSetActiveFalse = true) => allPool[key].DeSpawn(target, isSetActiveFalse);

    /// <summary>Lends an effect for so many seconds.</summary>
    public void Show(string key, Vector3 at, float seconds)
    {
        GameObject effect = Spawn(key);
        effect.transform.position = at;
        effect.Delay(seconds, () => DeSpawn(key, effect));
    }

    /// <summary>Fills a pool one by one, over about two seconds.</summary>
    public void SetPoolObjectQuantity(string key, int initialQuantity) => StartTask(Fill(allPool[key], initialQuantity));

    IEnumerator Fill(GandryObjectPool pool, int quantity)
    {
        // Ten objects on the first request wait 0.02 + 0.2 = 0.22 seconds each, on the second 0.04
        // + 0.2 = 0.24, so that fills started together drift apart. The index only grows. A
        // quantity of 0 makes the interval infinite, but the loop then never waits.
        float interval = (index + 1) * 0.02f + 2f / quantity;
        index++;
        for (int i = 0; i < quantity; i++)
        {
            yield return Wait.Seconds(interval);
            pool.InstantiateObject();
        }
    }
}
