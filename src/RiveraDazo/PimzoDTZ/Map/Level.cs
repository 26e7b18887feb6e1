/*
 * Draws one level's button from the stored progress: its number, its stars, and whether it is the
 * next to win. Play notes the level in GlobalValue, where Victory later reads it.
 */
namespace vuskPimzoDTZEnter;

/// <summary>The button of one level on the map.</summary>
public class Level : Component
{
    public int world = 1, level = 1;
    public bool isUnlock;
    public Label numberTxt;
    public GameObject imgLock, imgOpen, imgPass, starGroup, star1, star2, star3;
    public bool loadSceneManual;
    public string loadSceneName = "story1";

    public override void Start()
    {
        // Without a GameLevelSetup no button is hidden.
        if (GameLevelSetup.Instance != null && GameLevelSetup.Instance.getTotalLevels() < level)
        {
            gameObject.SetActive(false);
            return;
        }
        numberTxt.text = level.ToString();
        int stars = GlobalValue.LevelStar(level);
        star1.SetActive(stars > 0);
        star2.SetActive(stars > 1);
        star3.SetActive(stars > 2);
        // With LevelPass at 4, level 5 shows as open; the others show as passed, with their stars.
        bool isNext = level == GlobalValue.LevelPass + 1;
        imgLock.SetActive(false);
        imgOpen.SetActive(isNext);
        imgPass.SetActive(!isNext);
        starGroup.SetActive(!isNext);
        // Only the next level's button tells the map which world to show.
        if (isNext && FindObject<MapControllerUI>().Exists(out MapControllerUI map)) map.SetCurrentWorld(world);
        GetComponent<Button>().interactable = true;
    }

    public void Play()
    {
        GlobalValue.levelPlaying = level;
        SoundManager.Click();
    }

    public void Play(string levelSceneName) => Play();
}
