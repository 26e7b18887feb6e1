using System.Collections;
using RiveraDazo.ZadeDud.Vorrik;

namespace RiveraDazo.ZadeDud.EatFish;

/// <summary>A level of the hunt: the player, a boss at its end, and between them spawn points, pickups and walls of bubbles.</summary>
public class EatFishVorqLevel : SampleLevel
{
    const float ClampSize = 80, Smoothness = 30;
    const int WarmCopies = 1000;

    /// <summary>In the order of their spawn points.</summary>
    [NotStored] public List<CEatFishFish> listEnemy = new();
    [NotStored] public CEatFishFish player, Boss;

    /// <summary>Its pool is filled at the start, unless it has one.</summary>
    public GameObject poolGo;

    static EatFishGameMgr referee => (EatFishGameMgr)Managers.referee;

    public void Init()
    {
        Managers.levels.StartGame();
        StartCurLevel();
        if (poolGo != null) VorqGame.WarmPool(poolGo.name, poolGo, WarmCopies);
        StartTask(LookAtPlayer());
        if (Managers.levels.currentLevelIndex == 1) StartTask(Teach());
    }

    /// <summary>A frame later: the layers of the sea have started then, and come along.</summary>
    IEnumerator LookAtPlayer()
    {
        yield return null;
        Managers.cameras.follower.transform.position = new Vector3(player.transform.position.x, 0, 0);
    }

    /// <summary>A frame later: the fish start first, and would swim off again.</summary>
    IEnumerator Teach()
    {
        yield return null;
        referee.StartTut();
    }

    public void StartCurLevel()
    {
        player = Find(EFishType.Player);
        foreach (CSpawnEnemy point in GetComponentsInChildren<CSpawnEnemy>()) listEnemy.Add(point.GenerateEnemy());
        foreach (BubbleGenBubble wall in GetComponentsInChildren<BubbleGenBubble>())
        {
            wall.ClearGen();
            wall.Gen();
        }
        Boss = Find(EFishType.Boss);
        Managers.cameras.follower.Init(ClampSize, new Vector3(2, 0, 0), 1, Smoothness, new Vector2(0, 20));
        Managers.cameras.SetPlayerFollow(player.gameObject);
        referee.OpenCheck(this);
        referee.InitProgress();
    }

    CEatFishFish Find(EFishType type) => Array.Find(GetComponentsInChildren<CEatFishFish>(), fish => fish.FishType == type);
}
