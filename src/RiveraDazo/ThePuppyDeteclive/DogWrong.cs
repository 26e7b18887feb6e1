namespace ThePuppyDeteclive;

/// <summary>Looks much like it, but is another dog.</summary>
public class DogWrong : DogBase
{
    public override void OnAwakeCall() => _isCorrectDog = false;

    public override void AddClickFunc() => _clickDogAction ??= Mistaken;

    void Mistaken()
    {
        new TouchWrongDogCommand().Execute();
        TempGameAudioManager.Instance.PlayAudioWrong();
        transform.Find("X").gameObject.SetActive(true);
        events.Send<CameraShakeEffect>();
        // It keeps its cross and never answers again.
        DestroyScriptSelf();
    }

    public override void ReplaceFunc()
    {
        gameObject.AddComponent<DogCorrect>();
        UnRegister();
        DestroyNow(this);
    }

    public void EraseSelf()
    {
        _clickDogAction = null;
        // Or the next one to let dogs answer taps would wake it again.
        DestroyScriptSelf();
    }
}
