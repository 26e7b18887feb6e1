/// <summary>How a hero moves. Each clip begins at its start.</summary>
public class PlayerHeroAnimationComponent : Component
{
    const string RunAnimationName = "Run", IdleAnimationName = "Idle", DefeatAnimationName = "Defeat", VictoryAnimationName = "Victory", BoomAnimationName = "Boom";

    Animator _animator;
    Body _rigidbody;

    public Animator PAnimator
    {
        get
        {
            // Looked up at the first use, also among inactive children, so others may ask for it
            // before this Awake has run.
            if (_animator == null) _animator = GetComponentInChildren<Animator>(true);
            return _animator;
        }
    }

    public override void Awake() => _rigidbody = GetComponent<Body>();

    bool Is(string state) => PAnimator.GetCurrentState().IsName(state);

    /// <returns>Whether it did something else before.</returns>
    bool Play(string state)
    {
        // PlayRun and PlayIdle are called again in each frame of a race; without this the clip
        // would start over each time and stand at its first picture.
        if (Is(state)) return false;
        PAnimator.Play(state, 0, 0);
        return true;
    }

    public void PlayRun()
    {
        // Running does not cut the Boom clip short, but PlayIdle does.
        if (!Is(BoomAnimationName)) Play(RunAnimationName);
    }

    public void PlayIdle() => Play(IdleAnimationName);
    public void PlayBoom() => Play(BoomAnimationName);
    public void PlayLost() => Play(DefeatAnimationName);

    public void PlayWin()
    {
        // Physics lets go of the body only when the clip really starts; a second call changes
        // nothing.
        if (Play(VictoryAnimationName)) _rigidbody.isKinematic = true;
    }

    public bool IsWinOrLost() => Is(VictoryAnimationName) || Is(DefeatAnimationName);
}
