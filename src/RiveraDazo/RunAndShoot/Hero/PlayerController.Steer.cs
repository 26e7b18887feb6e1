namespace RunAndShootEnter;

/// <summary>The arena: he stays where he is, and the floor turns.</summary>
public partial class PlayerController
{
    float TurningTimer;
    string TurningAnimName = "";

    /// <summary>Seconds of the present turn.</summary>
    float fixTurnTimer = 0.2f;
    public bool isTurnSteer;

    /// <summary>He fights the boss of the arena.</summary>
    public bool isAttackBossMode;

    /// <summary>Degrees that the floor turns at once, and how often to one side.</summary>
    public float roadRotateAngle = 60;
    public int steerClamp = 1;
    int curSteerNumber;

    /// <summary>The floor turns by so many degrees, in so many seconds.</summary>
    public event Action<float, float> OnSteerRotateAction;

    void UpdateAttackBossSteer()
    {
        if (!isAttackBossMode) return;
        if (_turningMode == TurningMode.None && HorizInputQueue.TryDequeue(out int side))
        {
            SoundSys.Instance.PlaySoundByType(SoundType.SliderLiftOrRight);
            if (curSteerNumber == side * steerClamp) return;
            _turningMode = side < 0 ? TurningMode.Left : TurningMode.Right;
            TurningAnimName = TurnClip(side, "ChangeRoad_Left", "ChangeRoad_Rihgt");
            fixTurnTimer = anim.LengthOf(TurningAnimName);
            curSteerNumber += side;
            OnSteerRotateAction?.Invoke(roadRotateAngle * side, fixTurnTimer);
            BeginTurn("Stand", 0.2f);
        }
        if (_turningMode == TurningMode.None) return;
        TurningTimer += Clock.deltaTime;
        if (TurningTimer < fixTurnTimer) return;
        _turningMode = TurningMode.None;
        isTurnSteer = false;
    }

    string TurnClip(int side, string left, string right) =>
        isInAir ? side < 0 ? "Jump_TurnLeft" : "Jump_TurnRight" : _forwardMode == ForwardMode.Climbing ? "Ladder" : side < 0 ? left : right;

    void BeginTurn(string then, float fade)
    {
        TurningTimer = 0;
        CrossFadeAnimation(TurningAnimName);
        isTurnSteer = true;
        Then(_forwardMode == ForwardMode.Climbing ? "Ladder" : then, fade);
    }

    /// <summary>Changes lanes instead. This road has no use for it.</summary>
    public void UpdateSteer()
    {
        if (!HorizInputQueue.TryPeek(out int side)) return;
        if (TargetPosIdx + side < 0 || TargetPosIdx + side >= SceneGen.listLane.Count)
        {
            HorizInputQueue.Clear();
            return;
        }
        TargetPosIdx += side;
        _turningMode = side < 0 ? TurningMode.Left : TurningMode.Right;
        TurningAnimName = TurnClip(side, "TurnLeft", "TurnRight");
        BeginTurn("Run", 0.1f);
    }
}
