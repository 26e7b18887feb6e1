namespace ThePuppyDeteclive;

/// <summary>What a tap on a dog does. At first nothing, until play begins.</summary>
public class DogBase : Component, IUseEvents
{
    protected bool _isCorrectDog;
    protected Action _clickDogAction;

    /// <summary>A finger that moved more, as a part of the picture's width, has pulled at the field and meant no dog.</summary>
    const float Swipe = 0.05f;
    Vector2 pressed;

    protected static TypeEventSystem events => GamePlayParams.MainEventSystem;

    public override void Awake()
    {
        OnAwakeCall();
        RegisterAllEvents();
    }

    public override void Start() => OnStartCall();
    public override void OnDestroy() => OnDestoryCall();

    public override void OnMouseDown() => pressed = Input.mousePosition;

    public override void OnMouseUp()
    {
        // A touch that the system takes away is none.
        if (!Input.canceled && (Input.mousePosition - pressed).magnitude < Swipe * Screen.width) _clickDogAction?.Invoke();
    }

    public void RegisterAllEvents()
    {
        this.Listen<RemoveDogClickFuncEvent>(RemoveDogClickFunc);
        this.Listen<RemoveWrongDogClickFuncEvent>(RemoveWrongDogClickFunc);
        this.Listen<ReAddDogClickFuncEvent>(ReAddDogClickFunc);
        this.Listen<AddHandToCorrectDogEvent>(ReAddCorrectDogClickFunc);
    }

    public void UnRegisterAllEvents() { }

    public virtual void OnAwakeCall() { }
    public virtual void OnStartCall() => GamePlayParams.AddDogFuncToParams(this);
    public virtual void OnDestoryCall() { }

    /// <summary>The one to find becomes another dog, or the other way round.</summary>
    public virtual void ReplaceFunc() { }

    /// <summary>Answers taps from now on.</summary>
    public virtual void AddClickFunc() { }

    public void AddClickFuncDirect() => AddClickFunc();

    void RemoveDogClickFunc(RemoveDogClickFuncEvent e) => _clickDogAction = null;

    void RemoveWrongDogClickFunc(RemoveWrongDogClickFuncEvent e)
    {
        if (!_isCorrectDog) _clickDogAction = null;
    }

    void ReAddDogClickFunc(ReAddDogClickFuncEvent e) => AddClickFunc();

    void ReAddCorrectDogClickFunc(AddHandToCorrectDogEvent e)
    {
        if (!_isCorrectDog) return;
        e.Hand.SetParent(transform);
        e.Hand.localPosition = Vector3.zero;
    }

    /// <summary>Leaves the dog where it is.</summary>
    public void DestroyScriptSelf() => Destroy(this);

    public virtual void UnRegister()
    {
        events.UnRegister<RemoveDogClickFuncEvent>(RemoveDogClickFunc);
        events.UnRegister<RemoveWrongDogClickFuncEvent>(RemoveWrongDogClickFunc);
        events.UnRegister<ReAddDogClickFuncEvent>(ReAddDogClickFunc);
        events.UnRegister<AddHandToCorrectDogEvent>(ReAddCorrectDogClickFunc);
    }
}
