namespace DazidAzu;

/// <summary>Plays the runner's movements. Each has a trigger and a state of its name.</summary>
public class PlayerAniCom : Component
{
    static readonly string[] _aniTriggers = ["idle1", "idle2", "walk", "run"];

    Animator _animator;
    PlayerAniTrigger _curAniTrigger, _lastState;

    public override void Awake() => _animator = GetComponentInChildren<Animator>();

    public void PlayerAni(PlayerAniTrigger ani)
    {
        if (ani == _curAniTrigger) return;
        _curAniTrigger = ani;
        _animator.ResetTrigger(_aniTriggers[(int)_lastState]);
        _animator.SetTrigger(_aniTriggers[(int)ani]);
        _lastState = ani;
    }

    public void SetSpeedMove(PlayerAniTrigger ani)
    {
        if (ani != _curAniTrigger) PlayerAni(ani);
    }

    /// <summary>For the rest of his run.</summary>
    public void Cheer() => _animator.SetTrigger("cheer");

    public bool IsPlaying(PlayerAniTrigger ani) => _animator.GetCurrentState().IsName(_aniTriggers[(int)ani]);
}
