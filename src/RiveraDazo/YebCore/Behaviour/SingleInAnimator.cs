namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Plays one state of its animator to and fro. The state's speed is the parameter "speed".</summary>
public class SingleInAnimator : Component
{
    public delegate void DoneCall();

    Engine.Animator _animator;

    /// <summary>Empty when nobody waits for its end.</summary>
    string _aniName = "";
    bool _isReverse;
    DoneCall _doneCall;

    public override void Awake() => _animator = GetComponent<Engine.Animator>();

    /// <summary>One that plays already turns round where it is.</summary>
    public void Play(string aniName, bool isReverse)
    {
        (_aniName, _isReverse) = (aniName, isReverse);
        StateInfo current = _animator.GetCurrentState();
        _animator.Play(aniName, 0, current.IsName(aniName) ? Maths.Clamp01(current.normalizedTime) : isReverse ? 1 : 0);
        _animator.SetFloat("speed", isReverse ? -1 : 1);
        // Now, or the state before it would count as one that came after it.
        _animator.Advance(0);
    }

    /// <summary>Shows the end at once, and tells nobody.</summary>
    public void PlayToEnd(string aniName)
    {
        _aniName = "";
        _animator.Play(aniName, 0, _animator.GetFloat("speed") > 0 ? 1 : 0);
    }

    /// <summary>Called in each frame after the end, until something else is played.</summary>
    public void AddDoneCall(DoneCall doneCall)
    {
        RemoveDoneCall(doneCall);
        _doneCall += doneCall;
    }

    public void RemoveDoneCall(DoneCall doneCall) => _doneCall -= doneCall;

    public override void Update()
    {
        if (_aniName.Length == 0) return;
        StateInfo current = _animator.GetCurrentState();
        if (current.IsName(_aniName) && (_isReverse ? current.normalizedTime >= 0 : current.normalizedTime <= 1)) return;
        _doneCall?.Invoke();
    }
}
