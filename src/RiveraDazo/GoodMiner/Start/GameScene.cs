/*
 * Finds the canvas, loads the prefabs and waits in a coroutine, frame by frame, until both
 * configurations report that they are loaded; then music and level start. It does not request the
 * configurations itself: PPLoadingPanel.InitConfig does that. GameManager must exist before Init.
 */
using System.Collections;

namespace GoodMiner;

/// <summary>Begins the level once the configurations are there.</summary>
public class GameScene
{
    public void Init()
    {
        GameManager.Instance.gameCanvas = GameObject.Find("GameCanvas").GetComponent<GameCanvas>();
        GI.CoroutineMgr.StartCoroutine(InitSceneAsset());
    }

    IEnumerator InitSceneAsset()
    {
        PrefabConfig.InitOrefabs();
        PrefabConfig.InitEffectPrefabs();
        while (!SummaryLevelConfig.HasLoaded || !OreConfig.HasLoaded) yield return null;
        OnLoaded();
    }

    void OnLoaded()
    {
        GI.AudioMgr.PlayBGM(AudioConfig.Bgm, true);
        GameManager.Instance.levelManager.SetLevel(GI.Data.level);
    }
}
