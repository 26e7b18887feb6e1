using System.Collections;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>Holds the templates of the levels and builds the one to play.</summary>
public class KelbrinLevelMgr : VorqMonoSingleton<KelbrinLevelMgr>
{
    public UDictionary<int, KelbrinVorqLevel> levels = new();

    /// <summary>The template chosen last. It is off, so that its copies wake only when they stand.</summary>
    public KelbrinVorqLevel curLevelPrefab;
    [NotStored] public KelbrinVorqLevel curLevel;

    public override void Awake()
    {
        if (curLevelPrefab != null) curLevelPrefab.gameObject.SetActive(false);
    }

    public void LoadLevel(int index)
    {
        if (!levels.TryGetValue(index, out KelbrinVorqLevel found))
        {
            Miss(index);
            return;
        }
        curLevelPrefab = found;
        found.gameObject.SetActive(false);
    }

    static void Miss(int index) => Log.Error(string.Format("not such level : {0}", index));

    /// <summary>Builds the chosen level anew.</summary>
    /// <param name="index">Only told when there is none.</param>
    public IEnumerator GenLevel(int index)
    {
        if (curLevel != null) VorqGame.DestroyVorq(curLevel.gameObject);
        curLevel = null;
        if (curLevelPrefab == null)
        {
            Miss(index);
            yield break;
        }
        curLevel = Copy(curLevelPrefab);
        curLevel.gameObject.SetActive(true);
        yield return curLevel.Init();
    }

    // Kept for the tools that call them.
    public void UpdatePrefab() { }
    public void GetLevels() { }

    public override void OnDestroy()
    {
        base.OnDestroy();
        if (curLevel != null) VorqGame.DestroyVorq(curLevel.gameObject);
    }
}
