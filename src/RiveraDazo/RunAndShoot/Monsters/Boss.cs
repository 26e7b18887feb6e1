/*
 * Holds the boss's health, his endless cycle of waves and his death. Awake fetches the tables that
 * OnEnable needs for his health, and Start launches the wave loop. In each frame Update asks for
 * the hero's fire while he stands in the zone, and refreshes the health bar. CutHp leads to Die,
 * which stops the loop and ends the game. BossBehaviour places him, opens the zone through isFire
 * and brings in the monsters that the loop picks.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>Keeps ahead of the hero and calls others. Only bullets reach him.</summary>
public class Boss : Component
{
    const float Shake = 3.6f;

    public static Boss Instance;

    BossAIConfig bossAiConfig;
    EnemyConfig enemyConfig;
    EnemyListConfig enemyListConfig;
    StageConfig stageConfig;

    public int totalHp = 1, hp = 100;
    RunningTask attack_coroutine;
    public bool isDie;

    /// <summary>(The name is fixed.)</summary>
    public GameObject hitEffct;
    public Transform hitEffectTransform;
    public GameObject DieEffect;
    public Transform DieEffectTransform;
    public ClipPlayer anim;

    /// <summary>Shown while he calls.</summary>
    public GameObject attackEf;
    public GameObject glinting, BossBodyMesh;

    /// <summary>Seconds after his death until his body is gone, and all of him.</summary>
    public float bodyMeshFadeTime = 1, everyThingFadeTime = 5;

    /// <summary>In this zone the hero shoots at him: width, height, and depth towards the hero.</summary>
    public Transform WeaponAreaBaseTransform;
    public Vector3 WeaponArea = new(4, 8, 80);

    /// <summary>The zone is there.</summary>
    public bool isFire;
    public float attackAnimationSpeed = 2;

    /// <summary>Seconds.</summary>
    public float vibrateTime = 1;
    public Transform textTransform;

    public override void Awake()
    {
        Instance = this;
        ScriptableObjectAssetsCtr tables = Launch.Instance.ScriptableObjectAssetsCtr;
        (bossAiConfig, enemyConfig, enemyListConfig, stageConfig) = (tables._bossAIConfig, tables._enemyConfig, tables._enemyListConfig, tables.stageConfig);
    }

    public override void OnEnable() => hp = totalHp = stageConfig.GetInfo(GameMgr.Instance.CurLevel).bossHp;

    /// <summary>
    /// Kept so that Die can stop the loop in the middle of a wave.
    /// </summary>
    public override void Start() => attack_coroutine = StartTask(AttackAI_Coroutine());

    public override void Update()
    {
        PlayerController hero = PlayerController.Instance;
        // WeaponTrigger clears isFire in LateUpdate, so the request has to be made anew in each
        // frame.
        if (hero != null && CheckAvatarInWeaponArea(hero.mTrans.position)) hero.isFire = true;
        PlayWindow.Instance.SetBossHpActive(PlayWindow.Instance.isBossStart && !isDie);
        PlayWindow.Instance.UpdateBossHP(ReturnHpAmount());
    }

    /// <summary>
    /// Without the cast this would be whole-number division: 30 of 120 would give 0, not 0.25.
    /// After the last hit it is below 0.
    /// </summary>
    public float ReturnHpAmount() => (float)hp / totalHp;

    public bool GetAreaMaxMin(out Vector3 areaMin, out Vector3 areaMax) => WeaponZone.Of(WeaponAreaBaseTransform, WeaponArea, out areaMin, out areaMax);

    /// <summary>
    /// BossBehaviour sets isFire 1.6 seconds after he emerges; until then the hero does not shoot
    /// at him.
    /// </summary>
    public bool CheckAvatarInWeaponArea(Vector3 avatarPos) => !isDie && isFire && GameMgr.Instance.isPlaying && WeaponZone.Holds(WeaponAreaBaseTransform, WeaponArea, avatarPos);

    public IEnumerator AttackAI_Coroutine()
    {
        GameMgr game = GameMgr.Instance;
        yield return game.Played(1);
        List<AttackInfo> waves = (stageConfig.GetInfo(game.ReturnInfoId()).bossAttactIds ?? []).ConvertAll(bossAiConfig.GetInfo);
        // Starts over after the last wave: three waves go 0, 1, 2, 0. With no waves configured the
        // loop is never entered and he only runs ahead.
        for (int wave = 0; !isDie && waves.Count > 0; wave = (wave + 1) % waves.Count)
        {
            anim.SetSpeed("Attack", attackAnimationSpeed);
            anim.CrossFade("Attack", 0.1f);
            anim.Queue("Idel", 0.2f);
            attackEf.SetActive(true);
            // The monsters come a quarter into the clip. A clip of 2 seconds at speed 2 gives 0.25
            // seconds.
            yield return game.Played(anim.LengthOf("Attack") / 4 / attackAnimationSpeed);

            AttackInfo info = waves[wave];
            // Lanes count from 1: with the boss at z 300, lane 2 and distance 40 give the x of
            // listLane[1] and z 260.
            List<Vector3> places = GetRandomMinionPos(transform.position, info);
            // The three lists need at least num entries each; AttackInfo.Parse only logs a
            // mismatch, and a shorter list throws here.
            for (int k = 0; k < info.num; k++)
            {
                GameObject minion = enemyListConfig.GetMode(enemyConfig.GetInfo(info.enemyIds[k]).name);
                // Each summons is a task of its own, so the monsters of a wave appear together and
                // the loop does not wait for them.
                if (minion != null) StartTask(BossBehaviour.Instance.SummonMinion_Coroutine(minion, places[k], 0.7f));
            }
            StartTask(Daly(0.5f, () => attackEf.SetActive(false)));
            yield return game.Played(info.spacingTime);
        }
    }

    /// <summary>Kept: the wave itself says where; nothing is random.</summary>
    public List<Vector3> GetRandomMinionPos(Vector3 basePos, AttackInfo info) =>
        Enumerable.Range(0, info.num).Select(k => new Vector3(SceneGen.listLane[info.pathIndexs[k] - 1].x, basePos.y, basePos.z - info.distances[k])).ToList();

    /// <summary>Later. (The name is fixed.)</summary>
    public IEnumerator Daly(float seconds, Action cb)
    {
        yield return Wait.Seconds(seconds);
        // Each use vibrates before its callback: after every call for monsters, and at both steps
        // of his death.
        VibrateSys.Instance.PlayVibrate();
        cb?.Invoke();
    }

    public void CutHp(int cutNum, GameObject hitEffect)
    {
        // A bullet that was still on its way when the run was lost does not win it.
        if (isDie || PlayerController.Instance.forwardMode is PlayerController.ForwardMode.Dead or PlayerController.ForwardMode.KillBoss) return;
        hp -= cutNum;
        if (hitEffect != null) SceneGen.Drop(hitEffect, hitEffectTransform.position, Rotation.identity);
        // The fallback is stored, so later hits show their numbers at his own transform too.
        if (textTransform == null) textTransform = transform;
        ShowDynamicTextMgr.Instance.ShowCutHp(cutNum, textTransform);
        // Kept: with exactly 0 he still lives.
        if (hp < 0) Die();
    }

    public void Die()
    {
        PlayerController.Instance.StartKillMonsterEvent();
        SceneControl.Instance.AddKillNum((int)MonsterBodyType.Boss, 2);
        isDie = true;
        StopTask(attack_coroutine);
        // The loop may have been stopped before it scheduled this, and the effect would then stay
        // on.
        attackEf.SetActive(false);
        if (DieEffect != null) Copy(DieEffect, DieEffectTransform.position, Rotation.identity, DieEffectTransform);
        anim.CrossFade("Die", 0.1f);
        // Both delays count from now: by default the mesh goes after 1 second and the whole object
        // 4 seconds later.
        StartTask(Daly(bodyMeshFadeTime, () => BossBodyMesh.SetActive(false)));
        StartTask(Daly(everyThingFadeTime, () => Destroy(gameObject)));
        SceneControl.Instance.KillBossFinishGame();
        CameraBehavior.Instance.VibrateCamera(Shake, vibrateTime);
    }
}
