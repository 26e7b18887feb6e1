using System.Collections;
using RiveraDazo.Kits;

namespace BrickTower;

/// <summary>Lands everybody on a ground, and decides who has won.</summary>
public class TempGameManager : OnlyPart<TempGameManager>
{
    /// <summary>Seconds after a landing before the match can be decided.</summary>
    const float CheckDelay = 1;

    /// <summary>Up to this level everybody starts nearer to the middle.</summary>
    const int LastNearLevel = 8;
    const int MostCharacters = 6, GroundsOfGroup = 5;

    public int levelID = 1;
    public GameObject playerGO;

    /// <summary>Each bot of a level has its own.</summary>
    public List<GameObject> enemyGOs = new();
    public GameObject teachment;

    /// <remarks>Kept: nobody fills it.</remarks>
    [NotStored] public List<string> activeCharacterTag = new();
    [NotStored] public List<GameObject> activeEnemies = new();
    [NotStored] public PlayerManager player;
    [NotStored] public bool gameFinished;
    [NotStored] public BrickTowerEnter gameEnter;
    [NotStored] public GameObject vcam01, vcam02;
    [NotStored] public Action GameProcess;
    [NotStored] public int brickInterval, enemyMaxHealth;
    [NotStored] public int groundIndex = -1;

    /// <summary>Thrown over a player who has won.</summary>
    public ParticleSystem feast;

    /// <summary>From the player to the camera that shows how the match ended.</summary>
    public Vector3 closeUp = new(0, 14, -8);

    /// <summary>All of them, whoever owns them.</summary>
    [NotStored] public Tower[] towers = [];

    public override void Awake()
    {
        base.Awake();
        if (Instance != this) return;
        Persist(gameObject);
        vcam01 = FindGameObject.FindChild(transform, DATA_NAME.NAME_Vcam01).gameObject;
        vcam02 = FindGameObject.FindChild(transform, DATA_NAME.NAME_Vcam02).gameObject;
        vcam01.SetActive(true);
        vcam02.SetActive(true);
    }

    public override void Start()
    {
        gameEnter = BrickTowerEnter.Instance;
        Vcam_StartGame();
    }

    public override void Update()
    {
        if (landing is not null && Clock.deltaTime > 0) LandWhenStepsFit();
        GameProcess?.Invoke();
    }

    void LandWhenStepsFit()
    {
        if (fits || framesToFit-- == 0)
        {
            // People and the camera that follows them move in physics steps: one in each frame, or they stutter.
            // The nearest number to a sixtieth is a hair more than one, and some frame would get no step.
            Clock.fixedDeltaTime = MathF.BitDecrement(1 / 60f);
            Action land = landing;
            landing = null;
            land();
        }
        fits = StepsFit;
    }

    Action landing;
    bool fits;
    int framesToFit = 6;

    /// <summary>A physics step has just fallen on a frame.</summary>
    static bool StepsFit => Clock.time - Clock.fixedTime < 0.002f;

    /// <summary>Lands everybody in the first frames, once physics steps and frames begin together. So they stay together, and each match takes the same course.</summary>
    public void WhenStepsFitFrames(Action land) => (landing, fits) = (land, StepsFit);

    /// <summary>The first landing of a level. Returns where everybody stands.</summary>
    public List<Vector3> LandPlayerAndEnemies(int count, int levelId)
    {
        count = Math.Clamp(count, 1, MostCharacters);
        Transform group = Group(count);
        Log.Info(group.parent.name + " " + group.name);
        groundIndex = levelId % GroundsOfGroup;
        if (groundIndex >= group.childCount) groundIndex = group.childCount - 1;
        Transform ground = group.GetChild(groundIndex);
        // The first child is the floor.
        var positions = new List<Vector3>();
        for (int i = 1; i < ground.childCount; i++) positions.Add(ground.GetChild(i).position);
        if (levelId <= LastNearLevel)
        {
            float share = (count - 1) / (float)count;
            for (int i = 0; i < positions.Count; i++) positions[i] = new Vector3(positions[i].x * share, positions[i].y, positions[i].z * share);
        }
        Land(ground, positions, count - 1);
        if (levelId == 1) Copy(teachment, transform);
        return positions;
    }

    /// <summary>The level begins anew where it began before.</summary>
    public void LandPlayerAndEnemies(int count, List<Vector3> positions, int groundIndex)
    {
        this.groundIndex = groundIndex;
        Land(Group(Math.Clamp(count, 1, MostCharacters)).GetChild(groundIndex), positions, positions.Count - 1);
    }

    /// <summary>The grounds for so many characters; the first group is for two.</summary>
    Transform Group(int count) => FindGameObject.FindChild(transform, DATA_NAME.NAME_Grounds).GetChild(count - 2);

    void Land(Transform ground, List<Vector3> positions, int bots)
    {
        ground.gameObject.SetActive(true);
        Transform characters = FindGameObject.FindChild(transform, DATA_NAME.NAME_CharactersParent);
        // Before the player wakes: he measures his distance to the rig below it.
        FindGameObject.FindChild(transform, "VM Camera").position = positions[0] + DATA_PARAMS.camRelaivePosToPlayer;
        GameObject landed = Copy(playerGO, positions[0], Rotation.identity, characters);
        player = FindGameObject.FindChild(landed.transform, DATA_NAME.NAME_PMGO).GetComponent<PlayerManager>();
        // The overview stands above him too, at once.
        RigCamera overview = vcam02.GetComponent<RigCamera>();
        overview.follow = player.transform;
        overview.Refresh(Vector3.up, 0);
        for (int i = 0; i < bots; i++) Copy(enemyGOs[i], positions[i + 1], Rotation.identity, characters);
        towers = characters.GetComponentsInChildren<Tower>();
        float radius = 0;
        foreach (Transform character in characters) radius = MathF.Max(radius, character.position.magnitude);
        InitBricksManager(radius);
        StartTask(DelayCheck());
    }

    IEnumerator DelayCheck()
    {
        yield return Moment.Seconds(CheckDelay);
        GameProcess = GameProcessCheck;
    }

    public void InitBricksManager(float radius)
    {
        BricksManager.Instance.SetBrickAreaSize(radius);
        BricksManager.Instance.StartFromTGM();
    }

    public void GameProcessCheck()
    {
        if (gameFinished) return;
        if (player.PlayerIsDead)
        {
            gameFinished = true;
            GameFail();
        }
        else if (activeEnemies.Count == 0)
        {
            gameFinished = true;
            GameWin();
        }
    }

    public void GameFail()
    {
        EndMatch();
        gameEnter.Lose();
        gameEnter.ClearLevelInfo();
    }

    public void GameWin()
    {
        EndMatch();
        feast.transform.position = player.transform.position + Vector3.up * 2;
        feast.Play();
        player.Cheer();
        gameEnter.Finish();
        gameEnter.ClearLevelInfo();
    }

    void EndMatch()
    {
        Vcam_GameFinished();
        player.GameFinished = true;
        foreach (Tower tower in towers) tower.ArM.Rest();
        TempUIManager.Instance.Clear();
    }

    public void GameReturn()
    {
        // Nobody wins behind the card.
        gameFinished = true;
        if (player != null) player.GameFinished = true;
        TempUIManager.Instance.Clear();
        gameEnter.Fail();
    }

    /// <summary>Through the client, which has to know that another run begins.</summary>
    public void GameRestart() => AgainButton.BeginAnew();

    public void AddActiveEnemy(GameObject enemy) => activeEnemies.Add(enemy);

    public void RemoveInActiveEnemy(GameObject enemy)
    {
        // Rivals whom others have slain are not the player's.
        if (activeEnemies.Remove(enemy) && !gameFinished && enemy.GetComponent<Carrier>().trueArrowsHit.Exists(arrow => arrow.name == player.tag)) gameEnter.reached++;
    }

    public void SetEnemyParams()
    {
        foreach (GameObject enemy in activeEnemies) enemy.GetComponent<EnemyManager>().SetConstantBrickCountInteval(brickInterval);
    }

    public void Vcam_StartGame() => StartTask(ShowPlayer());

    IEnumerator ShowPlayer()
    {
        yield return Moment.Seconds(0.5f);
        if (gameFinished) yield break;
        vcam01.SetActive(true);
        vcam02.SetActive(false);
    }

    public void Vcam_GameFinished()
    {
        vcam02.GetComponent<RigCamera>().followOffset = closeUp;
        vcam02.SetActive(true);
        vcam01.SetActive(false);
    }

    public List<string> GetActiveCharacterTag() => activeCharacterTag;
    public int GetGroundIndex() => groundIndex;
    public int GetEnemyMaxHealth() => enemyMaxHealth;
    public void SetParams(int levelId) => levelID = levelId;
    public void SetEnemyBrickGetInterval(int v) => brickInterval = v;
    public void SetEnemyMaxHealth(int v) => enemyMaxHealth = v;
}
