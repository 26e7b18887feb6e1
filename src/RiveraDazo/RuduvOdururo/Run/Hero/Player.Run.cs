namespace RuduvOdururoEnter;

// How he moves: in steps of physics alone.
public partial class Player
{
    /// <summary>From here on the camera shows more of a boss.</summary>
    const float BossSeen = 3.5f;

    /// <summary>On the way along a curve.</summary>
    public bool isJump;

    /// <summary>The leap is a slide.</summary>
    public bool isHuaxing;
    public Vector3 _start, _end, _mid;

    /// <summary>He turns round when he lands.</summary>
    public bool isTurn;
    public float G_Time = -0.5f, time = 5;
    public Vector3 jump_speed, Gravity;

    /// <summary>One point for each step.</summary>
    public Vector3[] path;
    public int p_index;

    public override void FixedUpdate()
    {
        if (!gameStart) return;
        CameraPos.position = Vector3.Slerp(CameraPos.position, followPos.position, 0.1f);
        RoadPool pool = RoadPool._instance;
        if (!isBoss && _index < pool.reliveList.Count && transform.position.x >= pool.reliveList[_index].position.x) Save(pool.reliveList[_index]);
        if (transform.position.x >= pool.End.position.x)
        {
            PassNormal();
            return;
        }
        if (isMove)
        {
            transform.Translate(moveDir * (Clock.fixedDeltaTime * m_speed));
            if (isBoss && !isBossIn && transform.position.x >= BossSeen)
            {
                isBossIn = true;
                followPos.localPosition = new Vector3(0, CameraHeight, -BossDistance);
            }
        }
        if (isJump) Jump();
    }

    /// <summary>A save point: the next attempt begins here, with the bullets that he gets now. The first one, at the start, goes without a show.</summary>
    void Save(Transform point)
    {
        if (_index != 0)
        {
            SoundManager.Instance.Play(SoundId.ChangeBullet);
            PlayState("huandan");
            EffectPool._instance.CreateOne(shootPos, shootPos.right, 4);
            EffectPool._instance.CreateOne(shootPos, shootPos.right, 5);
            SoundManager.Instance.Play(SoundId.Cundang);
            GameObject mark = Copy(GameInfo._instance.CundangAnima, RoadPool._instance.transform);
            mark.transform.position = point.position + new Vector3(1.5f, 1.05f, 0.8f);
            GameInfo._instance.cundangList.Add(mark);
            ShowPassed(point);
        }
        _index++;
        if (_index > road.bulletNum.Count) Log.Error($"第{AppData.Instance.CurrentPoint}关少配置了子弹!!!");
        bulletNum = road.bulletNum[Math.Min(_index, road.bulletNum.Count) - 1];
        RunLayer._instance.GetBulletInfo(bulletNum);
        AppData.Instance._index = _index;
    }

    /// <summary>One step on the curve.</summary>
    public void Jump()
    {
        transform.position = path[p_index];
        if (p_index < path.Length - 1)
        {
            p_index++;
            return;
        }
        rotateObj.localRotation = Rotation.Euler(0, rotateObj.localEulerAngles.y, 0);
        p_index = 0;
        // Whoever was caught and lives is left behind: he does not slow down the next leap.
        checkNum = 0;
        Clock.timeScale = 1;
        SoundManager.Instance.UnPauseFoot();
        EffectPool._instance.CreateOne(smokePos, Vector3.zero, 6);
        isShoot = isJump = isHuaxing = false;
        isMove = true;
        Smoke.SetActive(true);
        transform.position = new Vector3(transform.position.x, _end.y, transform.position.z);
        if (isTurn) TurnRound();
        if (isPass) PassNormal();
    }

    internal void TurnRound()
    {
        Log.Info("转向...");
        rotateObj.Rotate(0, 180, 0);
        moveDir = -moveDir;
        isTurn = false;
    }
}
