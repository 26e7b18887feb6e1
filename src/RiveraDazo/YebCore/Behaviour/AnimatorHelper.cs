using vuskVuduzUzizo.Plugins.Merovin.YebCore.Extension;

namespace vuskVuduzUzizo.Plugins.Merovin.YebCore.Behaviour;

/// <summary>Plays states of its animator by name, and tells when the one that it watches has come to its end or was left.</summary>
public class AnimatorHelper : Component
{
    public delegate void DoneCall(string stateName);
    public delegate void EventCall(string stateName, string eventName);

    /// <summary>The states that it knows; it tells of no others.</summary>
    public List<string> stateNameList = new();

    /// <summary>Tells of each pass of a state that loops, not only of the first.</summary>
    public bool m_isCheckDoneLoop;

    public DoneCall _doneCall;
    public EventCall _eventCall;

    readonly Dictionary<int, string> _stateNameDic = new();
    readonly Dictionary<string, int> _stateFullHashDic = new();
    Engine.Animator _animator;

    // What it watches, and how many passes of it had been played in the last frame.
    int m_checkStateHash;
    float m_checkNormalizedTime;

    public override void Awake()
    {
        _animator = gameObject.AddCompIfNull<Engine.Animator>();
        foreach (string stateName in stateNameList)
        {
            int hash = Engine.Animator.Hash(_animator.GetLayerName(0) + "." + stateName);
            _stateNameDic.TryAdd(hash, stateName);
            _stateFullHashDic.TryAdd(stateName, hash);
        }
        StateInfo current = _animator.GetCurrentState();
        (m_checkStateHash, m_checkNormalizedTime) = (current.fullPathHash, current.normalizedTime);
    }

    public void Play(string stateName, int layer = 0, float normalizedTime = 0)
    {
        if (!_stateFullHashDic.TryGetValue(stateName, out int hash)) return;
        _animator.Play(hash, layer, normalizedTime);
        Watch(hash);
    }

    /// <inheritdoc cref="AnimatorExtension.ForceCrossFade(Engine.Animator, string, float, int, float)"/>
    public void ForceCrossFade(string stateName, float transitionDuration, int layer = 0, float normalizedTime = 0)
    {
        if (!_stateFullHashDic.TryGetValue(stateName, out int hash)) return;
        _animator.ForceCrossFade(hash, transitionDuration, layer, normalizedTime);
        Watch(hash);
    }

    void Watch(int hash)
    {
        (m_checkStateHash, m_checkNormalizedTime) = (hash, 0);
        ForceUpdateOnce();
    }

    public void SetBool(string name, bool value) => _animator.SetBool(name, value);

    /// <summary>What was asked for happens now, not in the next frame.</summary>
    public void ForceUpdateOnce() => _animator.Advance(0);

    /// <returns>Empty for a state that it does not know.</returns>
    public string GetCurrentAniName() => _animator == null ? "" : _stateNameDic.GetValueOrDefault(_animator.GetCurrentState().fullPathHash, "");

    /// <summary>Clips call it.</summary>
    public void OnTriggerEvent(ClipEvent animationEvent) => _eventCall?.Invoke(GetCurrentAniName(), animationEvent.text);

    public override void Update()
    {
        if (_animator.GetNextState().fullPathHash == m_checkStateHash && m_checkStateHash != 0) return;
        StateInfo current = _animator.GetCurrentState();
        float before = m_checkNormalizedTime;
        // Noted first: who is told may play something else.
        m_checkNormalizedTime = current.normalizedTime;
        if (current.fullPathHash != m_checkStateHash)
        {
            int left = m_checkStateHash;
            m_checkStateHash = current.fullPathHash;
            TellDone(left);
        }
        else if (MathF.Floor(current.normalizedTime) > MathF.Floor(before) ? m_isCheckDoneLoop || before < 1 : before > 0.5f && current.normalizedTime < before)
            TellDone(m_checkStateHash);
    }

    void TellDone(int hash)
    {
        if (_stateNameDic.TryGetValue(hash, out string stateName)) _doneCall?.Invoke(stateName);
    }
}
