/*
 * Losing hit points, coming back to life, the finish line and the boss scenes meet here, mostly by
 * setting the mode that the movement code reads each frame. CutHp and DieInTrap only lower curHp
 * and report the end to SceneControl; Die plays the death itself when it is called. For a return,
 * RevertPlayerPosition puts him on the road and leaves him Idle, while Revive or GuideRevive sets
 * him running as super man. Waits are tasks, so StopTasks has to come before a new task is
 * started, not after. GoBackHomeData undoes what a run has left in the shared fields.
 */
using System.Collections;

namespace RunAndShootEnter;

/// <summary>His hit points, and how a run ends.</summary>
public partial class PlayerController
{
    /// <summary>
    /// SetPlayerInitData makes the two equal; CutHp and DieInTrap leave curHp at 0 when he dies,
    /// not below.
    /// </summary>
    public int curHp, totalHp;

    /// <summary>What is seen at the finish line.</summary>
    public GameObject crossLineGo, crossLineEffect;
    public Transform crossLineEffectPos;
    /// <summary>
    /// The copy made by CrossFinishLine, held so that DestroyCrossLine can take it away.
    /// </summary>
    GameObject crossGo;

    /// <summary>Where a trap ended his run.</summary>
    Vector3 revivePos;

    /// <summary>Clears the road when he comes back to life.</summary>
    Action destroyObstacleAction;

    /// <summary>
    /// StartRunning's task calls this before anything else, so a run begins with full hit points.
    /// The cast drops the fraction: 120.9 gives 120.
    /// </summary>
    public void SetPlayerInitData()
    {
        PlayerDataMgr data = PlayerDataMgr.Instance;
        attackDamage = data.GetCurDamage();
        recoverUpTimes = attackUpTimes = hpUpTimes = curSteerNumber = 0;
        curHp = totalHp = (int)data.GetCurHp();
    }

    /// <summary>
    /// The cast comes before the division, so 30 of 120 gives 0.25 and not 0. A total of 0 counts
    /// as full, which also avoids dividing by zero.
    /// </summary>
    public float GetHpPercent() => totalHp == 0 ? 1 : (float)curHp / totalHp;

    public void CutHp(int num)
    {
        // Nothing takes a win back.
        if (RunAndShootEnter.Instance.isWon) return;
        iCombo = 0;
        curHp -= num;
        // 10 hit points less 25 would be -15; they are set to 0 before anybody is told.
        if (curHp < 1)
        {
            curHp = 0;
            UpdatePlayerDieStatics();
            SceneControl.Instance.GameOver(false, false);
        }
        else
        {
            CrossFadeAnimation("Hit_01");
            // The speed tells what follows the hit. Standing gives 0 and stepping back a negative
            // speed, so both end in "Stand".
            Then(GetCurrentSpeed() > 0 ? "Run" : "Stand", 0.2f);
        }
        // Comes last, so listeners read the final curHp, also when this hit has killed him.
        ActionMgr.Instance.OnPlayerCutHpAction?.Invoke();
    }

    /// <summary>However many hit points he has, a trap of the road, such as a hammer or a gap, takes them all, and it shows.</summary>
    public void DieInTrap()
    {
        // Fall can ask for this in frame after frame once he has fallen too long, so it counts
        // only during a run that is not yet won.
        if (!GameMgr.Instance.isPlaying || RunAndShootEnter.Instance.isWon) return;
        // Must come before curHp is cleared, as the number shown is what he had left.
        ShowDynamicTextMgr.Instance.ShowCutHp(curHp, mTrans);
        curHp = 0;
        CameraBehavior.Instance.VibrateCamera(3, 0.4f);
        ActionMgr.Instance.OnPlayerCutHpAction?.Invoke();
        SceneControl.Instance.GameOver(false, false);
    }

    public void UpdatePlayerDieStatics()
    {
        // Level 3 and rank 2 give "level_3_2", the key under which both values are sent.
        string at = "level_" + GameMgr.Instance.CurLevel + "_" + SceneControl.Instance.CurRank;
        SDKControl.Instance.DoStatistics("004_关卡死亡信息_火力", "当前火力:" + PlayerDataMgr.Instance.curDamageLevel, at);
        SDKControl.Instance.DoStatistics("004_关卡死亡信息_生命", "当前生命值:" + PlayerDataMgr.Instance.curHpLevel, at);
    }

    public void Die()
    {
        VibrateSys.Instance.PlayVibrate();
        // Swipes and strikes still waiting would otherwise be carried out after he is revived.
        HorizInputQueue.Clear();
        attackQueue.Clear();
        (_turningMode, _updownMode) = (TurningMode.None, UpDownMode.None);
        isSpurt = isHeld = isBackOff = false;
        // Has to come before PlayResultSound is started below, or that task would be stopped as
        // well.
        StopTasks();
        _forwardMode = ForwardMode.Dead;
        CrossFadeAnimation("Die");
        SoundSys.Instance.PlaySoundByType(SoundType.Die);
        bControllable = false;
        StartTask(PlayResultSound());
    }

    public IEnumerator PlayResultSound()
    {
        yield return Wait.Seconds(0.1f);
        SoundSys.Instance.PlaySoundByType(SoundType.Result_Failure);
    }

    /// <summary>Back on the road, where he fell.</summary>
    public void RevertPlayerPosition()
    {
        // Taken before he is moved: the camera's offset and the search for a revive point both
        // start from where he fell.
        Vector3 at = mTrans.position;
        Vector3 seen = cameraFollow.transform.position - at;
        cameraFollow.GetOffset(seen.x, seen.y, seen.z);
        _forwardMode = ForwardMode.Idle;
        GameMgr.Instance.isPlaying = true;
        CrossFadeAnimation("Show_01");
        if (SceneGen.Instance.GetRoadType == RoadType.Guide)
        {
            cameraFollow.SetCameraState(CameraFollow.State.revive);
            Transform[] points = SceneGen.Instance.roadRevivePos;
            // The last point he has passed: with points at z 20, 60 and 110 and a fall at 80 it is
            // the one at 60.
            Transform behind = points.Where(point => point.position.z < at.z).MaxBy(point => point.position.z);
            // MaxBy gives null when no point lies behind him; then the first is used, so the guide
            // road needs at least one.
            mTrans.position = (behind == null ? points[0] : behind).position;
        }
        else
        {
            cameraFollow.SetFollowState(false);
            cameraFollow.SetCameraState(CameraFollow.State.normal);
            destroyObstacleAction?.Invoke();
            // Neither Idle nor TurnAround lets him fall, so he keeps this height until he runs
            // again.
            mTrans.position = new Vector3(0, at.y + 0.2f, at.z);
            cameraFollow.SetCameraOffsetPos();
        }
        HorizInputQueue.Clear();
        // Reads his position, so it follows the move.
        CheckPosIdx();
    }

    /// <summary>
    /// Waits half a second, turns him round, and makes him super man when the turn is over. With a
    /// turn of 1.2 seconds that is 1.7 seconds after the call.
    /// </summary>
    public void Revive()
    {
        (_turningMode, _updownMode) = (TurningMode.None, UpDownMode.None);
        SceneControl.Instance.revivalNum++;
        StartTask(DelayCameraFollowCorotinue(0.5f));
    }

    /// <summary>
    /// Without the wait and the turn: he is super man at once.
    /// </summary>
    public void GuideRevive()
    {
        (_turningMode, _updownMode) = (TurningMode.None, UpDownMode.None);
        SceneControl.Instance.revivalNum++;
        StartSuperMan();
    }

    IEnumerator DelayCameraFollowCorotinue(float dely)
    {
        yield return Wait.Seconds(dely);
        TurnAround();
        TaskMgr.Instance.UpdateTask(7, 1);
        // TurnAround has just set turnAroundTime to the clip's length; read later it would already
        // have been counted down.
        StartTask(StartSuperManCorrotinue(turnAroundTime));
    }

    IEnumerator StartSuperManCorrotinue(float waitTime)
    {
        yield return Wait.Seconds(waitTime);
        bControllable = true;
        cameraFollow.SetFollowState(true);
        StartSuperMan();
    }

    public void AddDestroyObstacleAction(Action action) => destroyObstacleAction += action;
    /// <summary>
    /// Takes away only an action equal to one added before, so the caller must pass the same method
    /// of the same object.
    /// </summary>
    public void SpendDestroyObstacleAction(Action action) => destroyObstacleAction -= action;

    // Kept: it is his own place that counts.
    public void RevertPlayerState(Vector3 position) => revivePos = mTrans.position;

    public void CrossFinishLine()
    {
        // Removes the effect of an earlier finish, so that two never stand there together.
        DestroyCrossLine();
        // The camera stays off until GoBackHomeData turns it on again.
        cameraFollow.SetCameraEnabled(false);
        crossLineGo.SetActive(true);
        crossGo = Copy(crossLineEffect, crossLineEffectPos.position, Rotation.identity, Launch.Instance.transform);
        anim.Stop();
        if (addEffect != null) Destroy(addEffect);
    }

    public void DestroyCrossLine()
    {
        if (crossGo != null) Destroy(crossGo);
    }

    public void KillBoss(string aniName)
    {
        bControllable = false;
        // This mode has no speed in GetCurrentSpeed, so on the ground he stays in place during the
        // clip.
        _forwardMode = ForwardMode.KillBoss;
        anim.CrossFade(aniName, 0.1f);
    }

    /// <summary>He has come to the end of a road with a boss.</summary>
    /// <param name="isEnd">He tells of the win himself.</param>
    public void SwitchEndGame(bool isEnd)
    {
        RunAndShootEnter.Instance.Celebrate();
        GameObject feast = Launch.Instance.ef;
        feast.transform.position = mTrans.position + new Vector3(0, 5, 7);
        feast.SetActive(true);
        _forwardMode = ForwardMode.Idle;
        isHeld = false;
        CrossFadeAnimation("Stand");
        if (!isEnd) return;
        // From near the client's card would cover half of him.
        cameraFollow.SetFollowState(false);
        StartTask(close());
    }

    public IEnumerator close()
    {
        yield return Wait.Seconds(3);
        Launch.Instance.OnWin();
    }

    /// <summary>
    /// With isPlaying off, Update stops after the idle show, so input, movement and timers all
    /// rest.
    /// </summary>
    public void StopControl()
    {
        CrossFadeAnimation("Stand");
        GameMgr.Instance.isPlaying = false;
        _forwardMode = ForwardMode.Idle;
        isHeld = false;
    }

    public void StartAttactBoss()
    {
        _forwardMode = ForwardMode.Idle;
        bControllable = true;
        CrossFadeAnimation("Stand");
    }

    /// <summary>A spring has set him down.</summary>
    public void BeforeAttackBossReady()
    {
        if (!isAttackBossMode)
        {
            // Jump took control away, and an ordinary spring gives it back here. Before the boss
            // it stays off, and StartAttactBoss returns it.
            bControllable = true;
            return;
        }
        Log.Info("落地............");
        _forwardMode = ForwardMode.AttackBossReady;
        CrossFadeAnimation("Roll");
        Then("Stand", 0.5f);
    }

    /// <summary>
    /// The four steps are called through the events of ActionMgr that OnEnable subscribes to.
    /// </summary>
    public void AttackBossStep_One() => bControllable = false;

    public void AttackBossStep_Two()
    {
        // From now on sideways swipes turn the floor, and Land leaves out its own roll and run.
        isAttackBossMode = true;
        CameraBehavior.Instance.VibrateCamera(6, 2);
        cameraFollow.ControlAttackBossStatue(true);
    }

    public void AttackBossStep_Three() { }

    public void AttackBossStep_Four()
    {
        isAttackBossMode = false;
        cameraFollow.ControlAttackBossStatue(false);
        StartTask(AttackBossAftherStepFour(3.5f));
    }

    public IEnumerator AttackBossAftherStepFour(float waitTime)
    {
        SoundSys.Instance.PlayBGMusic(BgMusicType.play);
        // Although the mode becomes Run below, he does not move until isPlaying is on again after
        // the wait.
        GameMgr.Instance.isPlaying = false;
        EnvironmentMgr.Instance.SetEnvironment();
        _forwardMode = ForwardMode.Run;
        CrossFadeAnimation("Stand");
        yield return Wait.Seconds(waitTime);
        GameMgr.Instance.isPlaying = true;
    }

    /// <summary>Ready for the next run.</summary>
    public void GoBackHomeData()
    {
        // What he was doing must not reach into the next run.
        StopTasks();
        backOffMinPos = new Vector3(0, -100, 0);
        SetTrailState(true);
        (_forwardMode, _updownMode) = (ForwardMode.Idle, UpDownMode.None);
        anim.CrossFade("Show_01", 0.2f);
        crossLineGo.SetActive(false);
        cameraFollow.SetCameraEnabled(true);
        attackInterval = SkinMgr.Instance.GetInstanceShootSpeed();
        mTrans.position = orgStartPos.position;
        cameraFollow.GoBackHome();
        fallTimer = 0;
        superManPrefab.SetActive(false);
        isSpringUp = isSpurt = isSuperMan = isHeld = isBackOff = false;
        // Obstacles of the finished run must not be called when he is revived in the next one.
        destroyObstacleAction = null;
        colliderSuprt.SetActive(false);
        attackBounsNum = 0;
        isAttackBossMode = false;
        curSteerNumber = 0;
        cameraFollow.ControlAttackBossStatue(false);
    }

    public void GuideWithPlayerStand(string aniName) => CrossFadeAnimation(aniName);

    public void RevertStandForGuide()
    {
        // Also ends the wait after a step back, which would set him running again.
        StopTasks();
        _forwardMode = ForwardMode.Idle;
        anim.Play("Stand");
        // UpdateBackOffTime clears this only in the mode BackOff, which has just been left; still
        // set, it would bar the next step back.
        isBackOff = false;
    }
}
