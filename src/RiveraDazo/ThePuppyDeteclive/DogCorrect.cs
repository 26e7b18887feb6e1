/*
 * Answers a tap on the wanted dog by showing its mark, sending the effect event, executing the
 * command and naming itself as the scroll target. It listens for its removal and can give way to a
 * DogWrong on the same object.
 */
namespace ThePuppyDeteclive;

/// <summary>The dog to find.</summary>
public class DogCorrect : DogBase
{
    public override void OnAwakeCall()
    {
        _isCorrectDog = true;
        this.Listen<RemoveCorrectDogClickFuncEvent>(RemoveCorrectDogClickFunc);
    }

    /// <summary>
    /// Repeated calls keep the one action; after a removal this sets it again.
    /// </summary>
    public override void AddClickFunc() => _clickDogAction ??= Found;

    void Found()
    {
        transform.Find("O").gameObject.SetActive(true);
        events.Send(new TouchCorrectDogEffectEvent { CorrectDog = gameObject });
        new TouchCorrectDogCommand().Execute();
        events.Send(new GameScrollLevelChangeTarget { GO = gameObject });
    }

    public void RemoveCorrectDogClickFunc(RemoveCorrectDogClickFuncEvent e)
    {
        Log.Warning("点击到正确的狗狗，移除它的点击功能");
        Leave();
    }

    public override void ReplaceFunc()
    {
        gameObject.AddComponent<DogWrong>();
        _clickDogAction = null;
        Leave();
    }

    void Leave()
    {
        // Unregisters first, so that no later event reaches the destroyed component.
        UnRegister();
        DestroyNow(this);
    }

    public override void UnRegister()
    {
        base.UnRegister();
        events.UnRegister<RemoveCorrectDogClickFuncEvent>(RemoveCorrectDogClickFunc);
    }
}
