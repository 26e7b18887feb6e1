/*
 * Fills its row with one display for each goal when enabled. Without a level manager the goals
 * come from the assets of the current level on the map; otherwise it waits, frame by frame, until
 * the field has its goals. AddTargets makes the displays and, unless tempGUI is set, hands them to
 * the level manager.
 */
using System.Collections;
using ZAZIzeves.Scripts.Assets;
using ZAZIzeves.Scripts.LevelHandle;

namespace ZAZIzeves.Scripts.Targets;

/// <summary>The row of a level's goals.</summary>
public class TargetContainer : Component
{
    public GameObject targetPrefab;

    /// <summary>Only to be seen; the level does not ask it.</summary>
    public bool tempGUI;

    public override void OnEnable() => StartTask(PrepareTargets());

    public IEnumerator PrepareTargets()
    {
        // Enabling the row again must not add the goals twice.
        if (transform.childCount > 0) yield break;
        if (LevelManager.Instance == null)
        {
            // Levels count from 1 and the list from 0, so level 1 is entry 0.
            AddTargets(TargetSprite.Of(ResourceAssets.Instance.levels[GameManager.Instance._mapProgressManager.CurrentLevel - 1]));
            yield break;
        }
        while (Field.Instance == null || Field.Instance.targets.Count == 0) yield return null;
        AddTargets(Field.Instance.targets);
    }

    public void AddTargets(List<TargetSprite> list)
    {
        foreach (TargetSprite target in list)
        {
            var display = Copy(targetPrefab, transform).GetComponent<TargetObject>();
            display.transform.localPosition = Vector3.zero;
            display.transform.localScale = Vector3.one;
            // This also sets the count and the check mark.
            display.TargetBind = target;
            display.image.sprite = target.sprites[0];
            // Without a level manager tempGUI must be set, as there is no list to join.
            if (!tempGUI) LevelManager.Instance.targetObjects.Add(display);
            if (target.prefab != null) display.image.transform.localScale = Vector3.one;
        }
    }
}
