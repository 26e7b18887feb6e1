using System.Collections;

namespace RuduvOdururoEnter;

// The line from his gun, and the two rays that see enemies first. They run every frame.
public partial class Player
{
    const float Reach = 10, Growth = 0.5f, Sight = 5, SlowMotion = 0.3f;

    /// <summary>Frames for which the aim must rest on somebody before he fires back.</summary>
    const int Notice = 5;

    /// <summary>The line is out: only now he can fire.</summary>
    public bool isShoot;

    /// <summary>The line is drawn in.</summary>
    public bool isBack;
    public LineRenderer lineRenderer;
    public Transform linePos;
    List<Vector3> v3List = new();
    public Transform ray_1, ray_2;

    /// <summary>Enemies that the aim has caught and that still live. Time is slow as long as there are any.</summary>
    public int checkNum;

    /// <summary>The first ray looks for enemies: between the two calls of a leap's clip.</summary>
    public bool isCheck;

    /// <summary>There is nothing to aim at in this leap.</summary>
    public bool isCloseRay;
    public bool isBossJump;

    /// <summary>In the aim directly, and through a mirror.</summary>
    EnemyItem enemy, enemy1;

    /// <summary>How long the line is.</summary>
    public float shootT;

    public override void Update()
    {
        if (!gameStart) return;
        RuduvOdururoEnter.Instance.CountFrame();
        gametimescale = Clock.timeScale;
        if (isHeld) return;
        if (isShoot && !isCloseRay) shootForward();
        if (!isShoot && isBack) shootBack();
        if (!isJump || isCloseRay) return;
        if (isCheck && Physics.Raycast(ray_1.position, ray_1.right, out RayHit hit, 5.5f)) Catch(hit);
        if (Physics.Raycast(ray_2.position, ray_2.right, out hit, Sight) && hit.collider.tag == "Enemy") Alert(hit.collider.GetComponent<EnemyItem>());
    }

    void Catch(RayHit hit)
    {
        if (hit.collider.tag == "Enemy")
        {
            var caught = hit.collider.GetComponent<EnemyItem>();
            if (!caught.isCut && !caught.isHit)
            {
                checkNum++;
                if (caught.enemyType == EnemyType.Hostage)
                {
                    AppData.Instance.savePeople++;
                    checkNum--;
                }
                caught.isCut = true;
                SlowDown();
            }
        }
        else if (hit.collider.tag is "drum" or "Jiantou" or "lock" or "reflex" && Clock.timeScale != SlowMotion)
        {
            Log.Info("减速");
            SlowDown();
        }
        if (isShoot) return;
        isShoot = true;
        ShowLine();
    }

    /// <summary>A pause or the lesson holds all that moves by frames, too.</summary>
    internal static bool isHeld => Clock.timeScale == 0;

    static void SlowDown() => Clock.timeScale = SlowMotion;

    /// <summary>One of those whom the aim has caught is dealt with.</summary>
    internal void LoseSight(bool slowsOthers = false)
    {
        // While he falls, time has its own pace.
        if (isHit) return;
        if (--checkNum < 1)
        {
            checkNum = 0;
            Clock.timeScale = normalTimeScale;
        }
        else if (slowsOthers) SlowDown();
    }

    static void Alert(EnemyItem seen)
    {
        if (seen.enemyType != EnemyType.Normal) seen.isHited = false;
        if (seen.isPlay) return;
        seen.isRota = seen.isPlay = true;
        if (seen.gunAnima == null) return;
        seen.gunAnima.Play(seen.animaList[seen.enemyType == EnemyType.Normal ? 0 : seen._index]);
        if (seen.enemyType != EnemyType.Normal) seen._index++;
    }

    internal void ShowLine()
    {
        while (lineRenderer.points.Count < 3) lineRenderer.points.Add(linePos.position);
    }

    void Draw(Vector3 bend, Vector3 end)
    {
        ShowLine();
        (lineRenderer.points[0], lineRenderer.points[1], lineRenderer.points[2]) = (linePos.position, bend, end);
    }

    void DrawStraight(float length) => Draw(linePos.position + linePos.right * length, linePos.position + linePos.right * length);

    public void shootForward()
    {
        if (shootT < Reach)
        {
            shootT += Growth;
            DrawStraight(shootT);
        }
        else Shoot();
    }

    public void shootBack()
    {
        if (lineRenderer.points.Count == 0) return;
        if (shootT <= 0)
        {
            isBack = false;
            lineRenderer.points.Clear();
            return;
        }
        shootT -= Growth;
        DrawStraight(shootT);
    }

    /// <summary>Follows the line to what it meets, once it is fully out.</summary>
    public void Shoot()
    {
        bool meets = Physics.Raycast(linePos.position, linePos.right, out RayHit hit, Sight);
        if (meets && hit.collider.tag == "reflex") Reflect(hit);
        else DrawStraight(Reach);
        v3List = [.. lineRenderer.points];
        if (meets && hit.collider.tag == "Enemy")
        {
            enemy = hit.collider.GetComponent<EnemyItem>();
            enemy.isIn = true;
            // The lesson ends with a shot: never over a hostage.
            if (!AppData.Instance.isKillTeach && !inTeach && enemy.enemyType != EnemyType.Hostage)
            {
                AppData.Instance.teachNum++;
                inTeach = true;
                StartTask(Teach());
            }
            return;
        }
        if (enemy == null || !enemy.isIn || enemy.inTime < Notice) return;
        if (enemy.enemyType == EnemyType.Boss && enemy.isHited) Clock.timeScale = normalTimeScale;
        Release(ref enemy);
    }

    void Reflect(RayHit mirror)
    {
        Log.Info("反弹-------->>>>>>");
        Vector3 way = Vector3.Reflect(mirror.point - linePos.position, -mirror.transform.right).normalized;
        Draw(mirror.point, mirror.point + way * Reach);
        // From beside the glass, or it would meet itself.
        if (Physics.Raycast(mirror.point + way * 0.05f, way, out RayHit hit, 3) && hit.collider.tag == "Enemy")
        {
            SlowDown();
            enemy1 = hit.collider.GetComponent<EnemyItem>();
            enemy1.isIn = true;
        }
        else if (enemy1 != null && enemy1.isIn && enemy1.inTime >= Notice) Release(ref enemy1);
    }

    /// <summary>The aim has left him, and he will fire back.</summary>
    static void Release(ref EnemyItem seen)
    {
        (seen.inTime, seen.isOut, seen._t) = (0, true, 0);
        seen = null;
    }

    /// <summary>Time stands until the player fires.</summary>
    IEnumerator Teach()
    {
        yield return null;
        if (!gameStart) yield break;
        Log.Info("进入教学...");
        Clock.timeScale = 0;
        RunLayer._instance.TeachUI.SetActive(true);
        SDKControl.Instance.DoStatistics("2", "新手引导点击屏幕击杀敌人");
    }
}
