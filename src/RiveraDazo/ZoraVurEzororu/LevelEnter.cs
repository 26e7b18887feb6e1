/*
 * Sets up a level in a fixed order: map and sound first, then the lesson, the managers and the
 * money, and the screens last. The managers find their areas and locks through the map field, so
 * it must be filled before they are called.
 */
namespace ZoraVurEzororu;

/// <summary>Builds the level below the main scene.</summary>
public class LevelEnter : Component
{
    const int SecondMapFrom = 17, ThirdMapFrom = 33, LastTutorial = 2, OpeningSound = 15;

    [NotStored] public Map map;

    /// <param name="buttons">Kept: this game has no use for them.</param>
    public void Init(int levelId, Dictionary<string, Action> buttons)
    {
        GetComponent<SoundSource>().volume = ZoraVurEzororuEnter.bgmVolume;
        GameObject MapOf(int number) => ZoraVurEzororuEnter.allPrefabs.GetPrefab("Map" + number);
        // Levels up to 16 get map 1, levels 17 to 32 map 2, and those from 33 on map 3.
        map = Copy(MapOf(levelId < SecondMapFrom ? 1 : levelId < ThirdMapFrom ? 2 : 3), transform).GetComponent<Map>();
        Copy(ZoraVurEzororuEnter.allPrefabs.GetPrefab("AudioManager"), transform);

        TutorialManager tutorial = TutorialManager.Instance;
        tutorial.isTutorial = levelId <= LastTutorial;
        if (tutorial.isTutorial) tutorial.tutorialState = TutorialManager.TutorialState.Buy;

        BuyBarracksManager.Instance.GetBoxArea();
        SkillManager.Instance.GetBoxArea();
        GameManager.Instance.SetLock();
        GameManager.Instance.moneyNumber = CSVManager.Instance.levelConfig.InitialMoneyNumber;
        AudioManager.Instance.PlayAudio(transform, OpeningSound, 10, null);
        // The buy button looks at the money and the free areas, so both are ready by now.
        UIManager.Instance.ShowPanel<GamePanel>(true, false, null);
        UIManager.Instance.ShowPanel<ReadyPanel>(true, false, null);
    }
}
