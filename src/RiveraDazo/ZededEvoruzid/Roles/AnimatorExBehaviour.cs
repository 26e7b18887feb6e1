namespace ZizedOzoziru.QoppGame;

/// <summary>Plays states of an animator, tells when one is over, and passes on what the clips call out. Nothing in this game has it.</summary>
public class AnimatorExBehaviour : Component
{
    Animator _animator;
    string _playName = "";
    Action<string, string> _triggerEventCall;
    Action _animationDoneCall;

    public override void Awake() => _animator = GetComponent<Animator>();

    /// <summary>The clip that plays; empty without one.</summary>
    public string GetCurrentAniName()
    {
        if (_animator == null || _animator.plan == null) return "";
        int playing = _animator.GetCurrentState().shortNameHash;
        return _animator.plan.layers[0].states.Find(state => state.hash == playing) is { } found && found.clip != null ? found.clip.name : "";
    }

    /// <returns>False without an animator.</returns>
    public bool Play(string aniName, Action doneCall)
    {
        if (_animator == null) return false;
        if (aniName.Length == 0 && GetCurrentAniName() == aniName) return true;
        (_playName, _animationDoneCall) = (aniName, doneCall);
        _animator.Play(aniName, 0, 0);
        return true;
    }

    public override void Update()
    {
        if (_animationDoneCall is null || _animator.GetCurrentState() is not { normalizedTime: >= 1 } state || !state.IsName(_playName)) return;
        Log.Info("animator done");
        Action done = _animationDoneCall;
        _animationDoneCall = null;
        done();
    }

    /// <param name="call">Gets the clip's name and the event's text. Adding it twice changes nothing.</param>
    public void AddTriggerCall(Action<string, string> call)
    {
        RemoveTriggerCall(call);
        _triggerEventCall += call;
    }

    public void RemoveTriggerCall(Action<string, string> call) => _triggerEventCall -= call;

    public void OnTriggerAnimationEvent(ClipEvent animationEvent) => _triggerEventCall?.Invoke(GetCurrentAniName(), animationEvent.text);
}
