namespace vuskPimzoZadiEnter;

/// <summary>Another picture from certain levels on.</summary>
public class BackgroundChanger : Component
{
    public Sprite[] sprites = [];

    /// <summary>The first level of each picture, rising.</summary>
    public int[] levelIndexes = [];

    public override void Start() =>
        GetComponent<Image>().sprite = sprites[Math.Max(0, Array.FindLastIndex(levelIndexes, first => first <= LevelController.levelId))];
}
