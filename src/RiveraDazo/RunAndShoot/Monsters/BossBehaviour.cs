using System.Collections;

namespace RunAndShootEnter;

/// <summary>How the summoning boss comes, runs ahead and goes, and how others come when he calls.</summary>
public class BossBehaviour : Component
{
    public static BossBehaviour Instance;

    public GameObject showEffect;
    public Transform showEffectPos;
    public List<GameObject> listSummonPrefab = new();

    /// <summary>So far ahead of the hero he stays.</summary>
    public float EmergeDistanceMax = 200;
    public ClipPlayer anim;
    Transform mTrans;

    /// <summary>The hero's speed when he came.</summary>
    float CurZVel;
    public float showEffectTime = 0.2f;
    public Vector3 SummonMinionPosDiff;
    public GameObject minionEffect, bossExitEffect;
    Boss boss;

    public override void Awake()
    {
        Instance = this;
        mTrans = transform;
        boss = GetComponent<Boss>();
    }

    public override void Start() => Emerge();

    public void Emerge()
    {
        CameraBehavior.Instance.VibrateCamera(3.6f, 0.6f);
        PlayerController hero = PlayerController.Instance;
        Vector3 at = hero.mTrans.position;
        mTrans.position = new Vector3(0, at.y, at.z + EmergeDistanceMax);
        hero.SetControllable(true);
        CurZVel = hero.GetCurrentSpeed();
        anim.CrossFade("ShowTime", 0.2f);
        anim.Queue("Idel", 0.2f);
        StartTask(Daly(showEffectTime, () =>
        {
            Copy(showEffect, showEffectPos.position, Rotation.identity, showEffectPos);
            SceneControl.Instance.StartBoss();
        }));
        StartTask(Daly(1.6f, () => boss.isFire = true));
    }

    public override void FixedUpdate()
    {
        if (!GameMgr.Instance.isPlaying) return;
        if (boss.isDie) Log.Info("1");
        else mTrans.position = new Vector3(mTrans.position.x, mTrans.position.y, PlayerController.Instance.mTrans.position.z + EmergeDistanceMax);
    }

    /// <summary>Later. (The name is fixed.)</summary>
    public IEnumerator Daly(float seconds, Action cb)
    {
        yield return Wait.Seconds(seconds);
        cb?.Invoke();
    }

    /// <param name="minionPrefab">A copy; it is hidden until its effect has played.</param>
    public IEnumerator SummonMinion_Coroutine(GameObject minionPrefab, Vector3 minionPos, float effectTime)
    {
        Vector3 place = minionPos + SummonMinionPosDiff;
        minionPrefab.SetActive(false);
        minionPrefab.transform.SetParent(SceneGen.Instance.dynamicRoot);
        SceneGen.Drop(minionEffect, place, Rotation.identity);
        yield return Wait.Seconds(effectTime);
        minionPrefab.transform.position = place;
        minionPrefab.SetActive(true);
        if (minionPrefab.TryGetComponent(out ObstacleShow rise)) rise.OpenAnimationMove();
    }

    /// <summary>The hero has come to the end. (The name is fixed.)</summary>
    public void PlayBossRunAwaryAni()
    {
        anim.CrossFade("RunAway", 0.2f);
        SceneGen.Drop(bossExitEffect, mTrans.position, Rotation.identity).SetActive(true);
    }
}
