/*
 * Turns the runner's contacts into changes of his state: a tag picks the answer when he enters,
 * stays in or leaves a trigger, or touches something solid. Flags such as _water and _isDoor are
 * set before GenSpeed is called. Guides take a path of their own: StopsForGuide pauses the race,
 * the guide shows while a task waits some seconds, and WaitForSlider leaves the race waiting for
 * the slider again. How hard he pushes planks and cars grows with _sliderValue, and CheckBricks
 * passes the wall on to the lane.
 */
using System.Collections;

namespace DazidAzu;

public partial class PlayerController
{
    /// <summary>Of the plank that he touched last: degrees a second, and the greatest torque.</summary>
    (float speed, float force) _joint;

    /// <summary>The last mark beside a seesaw was the far one.</summary>
    bool _seasowDir;

    /// <summary>When he came to a wall of bricks, and to stairs or away from them.</summary>
    DateTime _zhuDangEnter, _louTiBlockEnterTime;

    /// <summary>
    /// In milliseconds, as are the limits 2000 and 5000 that it is compared with.
    /// </summary>
    static double Since(DateTime moment) => (Clock.utcNow - moment).TotalMilliseconds;
    /// <summary>
    /// 0 without a LevelMgr, which matches none of the hints for levels 1 and 2.
    /// </summary>
    static int level => LevelMgr.Instance == null ? 0 : LevelMgr.Instance.GetLevelId();
    static void ShowFinger(bool show) => EventMgr.Instance.EvtFinger?.Invoke(show);
    static void Sound(AudioType type) => AudiosMgr.Instance.PlayAudio(type, 1);

    public override void OnTriggerEnter(Collider other)
    {
        string tag = other.tag;
        if (tag == ConfigMgr.Tag2) Complete();
        else if (tag == ConfigMgr.Tag3)
        {
            _isOnDiCi = true;
            GenSpeed();
        }
        else if (tag == ConfigMgr.Tag4)
        {
            _water = true;
            _waterLevel = other.transform.position.y + 0.03f;
            GenSpeed();
            Sound(AudioType.Water);
        }
        else if (tag == ConfigMgr.Tag5)
        {
            // Set, not added: a second one met early starts the full time anew.
            _speedUpTime = SpeedUpDur;
            Sound(AudioType.SpeedUp);
            GenSpeed();
        }
        else if (tag == ConfigMgr.Tag6)
        {
            CheckBricks(other.gameObject);
            // Starts the two seconds after which OnTriggerStay shows the finger in level 1.
            _zhuDangEnter = Clock.utcNow;
        }
        else if (tag == ConfigMgr.Tag9) CheckDoor(true);
        else if (tag == ConfigMgr.Tag10)
        {
            // From here physics moves the car, and PushCar no longer shifts it by hand.
            if (other.transform.parent.GetComponent<Car>().Exists(out Car car)) car.SetIsKinematic(false);
        }
        else if (tag == ConfigMgr.Tag11) (_isBridge, _tfBridge) = (true, other.transform);
        else if (tag == ConfigMgr.Tag14) _seasowDir = other.name != "Cube1";
        else if (tag == ConfigMgr.Tag15) _louTiBlockEnterTime = Clock.utcNow;
        else if (tag == ConfigMgr.Tag16) FengSanPauseGame();
        else if (tag == ConfigMgr.Tag17) ShuiPauseGame();
        else if (tag == ConfigMgr.Tag18) ForkPauseGame(24710007);
        else if (tag == ConfigMgr.Tag19) ForkPauseGame(24710008);
        // Once taught is enough: whoever is blown up and down there would wait again and again.
        if (gameState == GameState.Pause && (tag == ConfigMgr.Tag16 || tag == ConfigMgr.Tag17 || tag == ConfigMgr.Tag18 || tag == ConfigMgr.Tag19)) other.enabled = false;
    }

    public override void OnTriggerStay(Collider other)
    {
        string tag = other.tag;
        if (tag == ConfigMgr.Tag4) RemindToShrink();
        else if (tag == ConfigMgr.Tag6)
        {
            if (level == 1 && Since(_zhuDangEnter) >= 2000) ShowFinger(true);
            // Asked again at each stay, as he may grow strong enough while he waits at the wall.
            CheckBricks(other.gameObject);
        }
        else if (tag == ConfigMgr.Tag8) (_isJump, _jumpHeight) = (true, other.transform.parent.GetComponent<Fan>().JumpHeight);
        else if (tag == ConfigMgr.Tag9) CheckDoor(true);
        else if (tag == ConfigMgr.Tag11)
        {
            (_isBridge, _tfBridge) = (true, other.transform);
            RemindToShrink();
        }
        else if (tag == ConfigMgr.Tag15 && Since(_louTiBlockEnterTime) >= 5000) _smMgr.Failed(GameEnter.Instance.stuck);
    }

    void RemindToShrink()
    {
        // The hint comes from the middle of the slider up; leaving the water or the bridge hides
        // it.
        if (level == 2 && _sliderValue >= 0.5f) ShowFinger(true);
    }

    public override void OnTriggerExit(Collider other)
    {
        string tag = other.tag;
        if (tag == ConfigMgr.Tag3)
        {
            _isOnDiCi = false;
            GenSpeed();
        }
        else if (tag == ConfigMgr.Tag4)
        {
            _water = false;
            GenSpeed();
            if (level == 2) ShowFinger(false);
            AudiosMgr.Instance.StopAudio(AudioType.Water);
        }
        else if (tag == ConfigMgr.Tag6)
        {
            if (level == 1) ShowFinger(false);
        }
        else if (tag == ConfigMgr.Tag9) CheckDoor(false);
        else if (tag == ConfigMgr.Tag11)
        {
            (_isBridge, _tfBridge) = (false, null);
            if (level == 2) ShowFinger(false);
        }
        else if (tag == ConfigMgr.Tag14) Velocity.y = 0;
        else if (tag == ConfigMgr.Tag15) _louTiBlockEnterTime = Clock.utcNow;
    }

    public override void OnCharacterTouch(RayHit hit)
    {
        float s = _sliderValue;
        string tag = hit.collider.tag;
        if (tag == ConfigMgr.Tag1)
        {
            // From 15 to 150 for a slider from 0 to 1, with a force from 50 to 500: at 0.5 it is
            // 82.5 and 275. Dir only picks the sign.
            float speed = s * 135 + 15;
            Turn(hit.body, hit.transform.parent.GetComponent<Seesaw>().Dir == SeesawDir.Right ? speed : -speed, s * 450 + 50);
        }
        else if (tag == ConfigMgr.Tag7)
        {
            // Minus, because the normal points out of the body towards the runner and the push has
            // to go into it: 20 at 0, 210 at 1.
            if (hit.body != null) hit.body.AddForce(hit.normal * ((s * 380 + 40) * -0.5f));
        }
        else if (tag == ConfigMgr.Tag12) PushCar(hit.body);
        else if (tag == ConfigMgr.Tag13) Turn(hit.body, _seasowDir ? -7.5f : 22.5f, 50);
    }

    void PushCar(Body body)
    {
        // A car set free is left to physics and only heard here. One still held is moved by hand
        // from 0.8 on: 0.45 * 0.8 = 0.36 units a second there, 0.6 at 1.
        if (!body.GetComponent<Car>().GetIsKinematic()) Sound(AudioType.Car);
        else if (_sliderValue >= 0.8f) body.position -= Vector3.forward * (((_sliderValue - 0.8f) * 0.75f + 0.45f) * _sliderValue * Clock.deltaTime);
    }

    /// <summary>Each write builds the joint anew, so only what changes is written.</summary>
    void Turn(Body plank, float speed, float force)
    {
        // Whatever bears a plank's tag needs a HingeJoint on its body.
        var hinge = plank.GetComponent<HingeJoint>();
        _joint = (speed, force);
        if (hinge.motorSpeed != _joint.speed) hinge.motorSpeed = _joint.speed;
        if (hinge.motorForce != _joint.force) hinge.motorForce = _joint.force;
    }

    public void CheckBricks(GameObject obj) => _smMgr.CheckBricks(obj);

    public void CheckDoor(bool v)
    {
        _isDoor = v;
        GenSpeed();
    }

    public void FengSanPauseGame()
    {
        // StopsForGuide has to come first: where it refuses, no guide appears and no task starts.
        if (!StopsForGuide()) return;
        LevelMgr.Instance.SetFengSanGuide(true);
        StartTask(DelayFengSanResume());
    }

    public void ShuiPauseGame()
    {
        if (!StopsForGuide()) return;
        LevelMgr.Instance.SetShuiGuide(true);
        StartTask(DelayShuiResume());
    }

    public void ForkPauseGame(int textId)
    {
        if (!StopsForGuide()) return;
        // The same text id goes to the task, so that the guide it closes is the one opened here.
        LevelMgr.Instance.SetForkGuide(true, textId);
        StartTask(DelayForkResume(textId));
    }

    /// <summary>The rival knows his way. A race that is over, or waits already, stops for nothing.</summary>
    bool StopsForGuide()
    {
        if (_smMgr.IsAi || gameState != GameState.Running) return false;
        // Pausing here also lets OnTriggerEnter see the new state and switch the trigger off.
        LevelMgr.Instance.SetGameState(GameState.Pause);
        PlayPlayerAni(PlayerAniTrigger.Idle1);
        return true;
    }

    IEnumerator DelayFengSanResume()
    {
        yield return Wait.Seconds(3);
        WaitForSlider();
        LevelMgr.Instance.SetFengSanGuide(false);
    }

    IEnumerator DelayShuiResume()
    {
        yield return Wait.Seconds(3);
        LevelMgr.Instance.SetShuiGuide(false);
        WaitForSlider();
    }

    IEnumerator DelayForkResume(int textId)
    {
        yield return Wait.Seconds(4);
        LevelMgr.Instance.SetForkGuide(false, textId);
        WaitForSlider();
    }

    void WaitForSlider()
    {
        // Default and not Running: he stands until the slider moves again.
        LevelMgr.Instance.SetGameState(GameState.Default);
        PlayPlayerAni(PlayerAniTrigger.Idle1);
    }
}
