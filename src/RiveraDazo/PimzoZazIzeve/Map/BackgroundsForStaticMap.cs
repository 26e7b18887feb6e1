/*
 * Picks the sprite by the current level number each time the object is enabled.
 */
namespace ZAZIzeves.Scripts.MapScripts.StaticMap;

/// <summary>Another picture every twenty levels.</summary>
public class BackgroundsForStaticMap : Component
{
    public Sprite[] pictures = [];

    public override void OnEnable()
    {
        // Level 20 gives 0.99, so picture 0; level 21 gives 1.04, so picture 1.
        int i = (int)(LevelManager.Instance.levelNum / 20f - 0.01f);
        if (i < pictures.Length) GetComponent<Image>().sprite = pictures[i];
    }
}
