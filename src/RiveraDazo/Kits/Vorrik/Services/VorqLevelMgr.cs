/*
 * Works in two steps: LoadLevel picks a template from levelParts into curLevelPrefab, and GenLevel
 * then replaces the current level with a fresh copy of it. GenLevel builds whatever template is
 * chosen and uses its index only for the error text, so the choice has to come first. Templates
 * are kept inactive, and only the copy is switched on.
 */
using System.Collections;

namespace RiveraDazo.Kits.Vorrik;

/// <summary>Builds the level to play from its template.</summary>
public abstract class VorqLevelMgr<C, TLevel> : VorqMonoSingleton<C, VorqLevelMgr<C, TLevel>> where C : ICopy where TLevel : VorqLevel<C>
{
    public UDictionary<int, TLevel> levelParts = new();
    [NotStored] public TLevel curLevelPrefab, curLevel;

    public override void Start() { if (curLevelPrefab != null) curLevelPrefab.gameObject.SetActive(false); }

    public override void OnDestroy()
    {
        base.OnDestroy();
        // The copy hangs under the game's object, not under this manager, so it has to be removed
        // separately.
        if (curLevel != null) VorqGame<C>.DestroyVorq(curLevel.gameObject);
    }

    /// <summary>Chooses the template; for an unknown number the one before stays.</summary>
    public virtual void LoadLevel(int index)
    {
        Log.Info(string.Format("load level : {0}", index));
        Choose(index, index);
    }

    /// <summary>
    /// The number is the key that is looked up, while index is only reported, so a subclass can map
    /// level 12 to template 2 and still log 12.
    /// </summary>
    protected void Choose(int index, int number)
    {
        if (!levelParts.TryGetValue(number, out TLevel found))
        {
            Log.Error(string.Format("not such level : {0}", index));
            return;
        }
        curLevelPrefab = found;
        found.gameObject.SetActive(false);
    }

    public virtual IEnumerator GenLevel(int index)
    {
        if (curLevel != null)
        {
            VorqGame<C>.DestroyVorq(curLevel.gameObject);
            curLevel = null;
        }
        if (curLevelPrefab == null)
        {
            Log.Error(string.Format("not such level : {0}", index));
            yield break;
        }
        Make();
        yield return null;
    }

    protected void Make()
    {
        curLevel = Copy(curLevelPrefab, VorqGame<C>.Instance.transform);
        // The template was switched off when chosen, and its copy starts out the same way.
        curLevel.gameObject.SetActive(true);
    }

    // Kept for the tools that call them.
    public void UpdatePrefab() { }
    public void GetLevels() { }
}
