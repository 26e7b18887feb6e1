namespace Pellmark.Comp;

/// <summary>A component that is set up in two steps, each once: when it wakes and before its first frame, or earlier when somebody asks.</summary>
public abstract class BaseBehavior : AbstractBehavior
{
    InitState m_initState;
    protected internal Transform m_transform;

    public override void Awake()
    {
        m_transform = transform;
        DoInit(InitState.FirstInited);
    }

    public override void Start() => DoInit();

    public override void Update()
    {
        if (m_initState == InitState.SecondInited) OnUpdate();
    }

    protected abstract void OnInitFirst();
    protected abstract void OnInitSecond();
    protected abstract void OnUpdate();

    public void DoInit(InitState targetState = InitState.SecondInited)
    {
        if (m_initState == InitState.NothingInited && targetState > InitState.NothingInited)
        {
            OnInitFirst();
            m_initState = InitState.FirstInited;
        }
        if (m_initState != InitState.FirstInited || targetState <= InitState.FirstInited) return;
        OnInitSecond();
        m_initState = InitState.SecondInited;
    }
}
