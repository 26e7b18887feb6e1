namespace AirPlaneVaz;

/// <summary>A level: who comes when, how the plane and the boss are, and how it ends.</summary>
public partial class LevelEnter : Component
{
    public const string abRootPath = "riveradazo/airplanewar/", prefabPath = abRootPath + "prefab/", dataPath = abRootPath + "data/",
        levelConfigPath = dataPath + "levelconfig.json", characterConfigPath = dataPath + "characterconfig.json";

    /// <summary>Of the field, in metres from the origin.</summary>
    public const float Width = 5.62f, Height = 10;

    /// <summary>An enemy comes up to so far beside the middle.</summary>
    const float Aside = 2;

    public List<GameObject> ResEnemyList, ResBossList;
    public GameObject characterPrefab;

    /// <summary>Shots and dropped items hang below the second.</summary>
    public Transform objectRoot, itemRoot, allPrefabRoot;

    /// <summary>Where the plane begins, and where enemies come from.</summary>
    public Transform characterRoot, enemyRoot;
    public Slider gameProgress, bossHPSlider;

    /// <summary>How many power-ups were taken.</summary>
    public Label gun;
    public Canvas canvas;
    public Camera gameCamera, uiCamera;

    /// <summary>The red edge after a hit. (The name is fixed.)</summary>
    public Animator playerHitted;
    public SoundSource enemyDieAudio, enemyHittedAudio;

    /// <summary>The digits from 0 to 9, and where the plane's health is shown: units and tens.</summary>
    public List<Sprite> NumIcons;
    public Image countSP, TeenSR;
    public BGROll background;

    /// <summary>Moves until the first touch of the first level.</summary>
    public GameObject hint;
    public ParticleSystem feast;

    [NotStored] public Action<string, Action<EngineObject>> loadHandle;
    [NotStored] public GameObject bossPrefab, _boss, _character;
    [NotStored] public int bossHP, _playerHP, _maxEnemyNum;

    /// <summary>Enemies shot down.</summary>
    [NotStored] public int _score;

    /// <summary>Seconds from one enemy to the next, and until the next one.</summary>
    [NotStored] public float _enemyDeltaTime = 2, _curDeltaTime;

    /// <summary>Seconds: the length of the level, and how much of it is over.</summary>
    [NotStored] public float _levelTime = 1, _liveTime;

    /// <summary>At 0 nobody comes any more.</summary>
    [NotStored] public float _timeScale = 1;

    static AirVazEnter game => AirVazEnter.Instance;

    public override void Start() => enemyDieAudio.volume = enemyHittedAudio.volume = AirVazEnter.bgmVolume;

    void GenerateCharacter()
    {
        if (_character != null) DestroyNow(_character);
        _character = Copy(characterPrefab, characterRoot.position, Rotation.identity, characterRoot);
        _playerHP = int.Parse(_levelData.HP);
        _character.GetComponent<AirForceCharacter>().Init(_playerHP, gameCamera, PlayerCollideCallback, itemRoot);
        ShowHP(_playerHP);
        gun.text = "0";
    }

    public override void Update()
    {
        if (!AirVazEnter.isPlaying) return;
        _curDeltaTime -= Clock.deltaTime;
        _liveTime += Clock.deltaTime;
        CountWay();
        GenerateEnemy();
        if (_liveTime >= _levelTime)
        {
            if (!hasBoss) GameFinish();
            else if (_boss == null) GenerateBoss();
        }
        if (_boss != null) FollowBoss();
    }

    void GenerateEnemy()
    {
        Dictionary<int, GameObject> wave = _liveTime <= int.Parse(_levelData.PreEnemyTime) ? preEnemyPrefabDict : enemyPrefabDict;
        if (enemyRoot.childCount >= _maxEnemyNum || wave.Count == 0 || _timeScale <= 0 || _curDeltaTime >= 0) return;
        (int id, GameObject template) = wave.ElementAt(Chance.Range(0, wave.Count));
        CharacterData data = allCharacterConfig[id];
        Vector3 at = enemyRoot.position + Vector3.right * Chance.Range(-Aside, Aside);
        Copy(template, at, enemyRoot.rotation, enemyRoot).GetComponent<Enemy>().Init(_character, itemRoot, int.Parse(data.HP), int.Parse(data.behaviour), int.Parse(data.shotMode),
            int.Parse(data.bulletMode), GetDropItem(data.item), float.Parse(data.moveSpeed), null, EnemyDestroyAction);
        _curDeltaTime = _enemyDeltaTime;
    }

    void GenerateBoss()
    {
        if (bossPrefab == null) return;
        CharacterData data = allCharacterConfig[int.Parse(_levelData.Boss)];
        bossHP = int.Parse(data.HP);
        _boss = Copy(bossPrefab, enemyRoot.position, enemyRoot.rotation, enemyRoot);
        bossHPSlider.gameObject.SetActive(true);
        bossHPSlider.value = 1;
        _boss.GetComponent<Enemy>().Init(_character, itemRoot, bossHP, 4, int.Parse(data.shotMode), int.Parse(data.bulletMode), null, float.Parse(data.moveSpeed), null, EnemyDestroyAction);
    }

    void FollowBoss()
    {
        Vector3 at = gameCamera.WorldToScreenPoint(_boss.transform.position);
        Vector2 size = ((Rectangle)canvas.transform).rect.size;
        ((Rectangle)bossHPSlider.transform).anchoredPosition = new Vector2(at.x * size.x / Screen.width, at.y * size.y / Screen.height) - size / 2;
    }

    void EnemyDestroyAction(string tag, int hp)
    {
        if (hp < 1) _score++;
        (hp < 1 ? enemyDieAudio : enemyHittedAudio).Play();
        if (tag != Tags.Boss) return;
        Log.Info(hp + " / " + bossHP);
        bossHPSlider.value = (float)hp / bossHP;
        CountWay();
        if (hp >= 1) return;
        bossHPSlider.gameObject.SetActive(false);
        GameFinish();
    }

    void PlayerCollideCallback(string tag)
    {
        _playerHP = Health.After(_playerHP, tag);
        if (tag == Tags.Boss) bossHPSlider.gameObject.SetActive(false);
        if (Health.Hurts(tag)) playerHitted.Play("HittedEffect", 0, 0);
        if (tag == Tags.PowerItem) gun.text = _character.GetComponent<AirForceCharacter>()._shotBuff.ToString();
        ShowHP(_playerHP);
        if (_playerHP < 1) GameFail();
    }

    void ShowHP(int hp)
    {
        if (NumIcons.Count != 10)
        {
            Log.Error("Missing Number sprire");
            return;
        }
        countSP.sprite = NumIcons[Math.Max(0, hp % 10)];
        TeenSR.sprite = NumIcons[Math.Clamp(hp / 10, 0, 9)];
        TeenSR.enabled = hp >= 10;
    }

    /// <summary>For the bar and the card at the end: a boss is the second half of the way.</summary>
    void CountWay()
    {
        gameProgress.value = Math.Min(1, _liveTime / _levelTime) + (_boss == null ? 0 : 1 - bossHPSlider.value);
        (game.reached, game.goal) = ((int)(100 * gameProgress.normalizedValue), 100);
    }

    void GameFinish()
    {
        // Plane and boss may end in one step: the first counts.
        if (AirVazEnter.isOver) return;
        feast.Play();
        ClearSky();
        foreach (Enemy enemy in enemyRoot.GetComponentsInChildren<Enemy>()) enemy.Burst();
        if (_character != null) _character.GetComponent<AirForceCharacter>().FlyHome();
        game.Finish();
    }

    void GameFail()
    {
        ClearSky();
        foreach (Enemy enemy in enemyRoot.GetComponentsInChildren<Enemy>()) enemy.Leave();
        game.Fail();
    }

    /// <summary>Nothing flies any more, so shots and what enemies left behind would hang in the sky.</summary>
    void ClearSky()
    {
        hint.SetActive(false);
        foreach (BulletContainer shots in itemRoot.GetComponentsInChildren<BulletContainer>()) Destroy(shots.gameObject);
        foreach (DropItem item in itemRoot.GetComponentsInChildren<DropItem>()) Destroy(item.gameObject);
    }

    public void ResetLevel()
    {
        _liveTime = _score = 0;
        GenerateCharacter();
        // Those that are leaving after a loss would come back.
        foreach (Enemy enemy in enemyRoot.GetComponentsInChildren<Enemy>())
            if (!enemy.Inited) Destroy(enemy.gameObject);
        // Below the field enemies destroy themselves.
        foreach (Transform enemy in enemyRoot) enemy.position = new Vector3(-10, -10, 0);
        foreach (Transform item in itemRoot) item.position = new Vector3(-100, -100, 0);
        bossHPSlider.gameObject.SetActive(false);
    }
}
