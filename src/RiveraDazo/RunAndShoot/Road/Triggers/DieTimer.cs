namespace RunAndShootEnter;

/// <summary>Gone a while after it was switched on.</summary>
public class DieTimer : Component
{
    /// <summary>Only hidden, to be shown again.</summary>
    public bool isHide;
    public float dieTime = 1;
    float _curTime;

    public override void OnEnable() => _curTime = 0;

    public override void Update()
    {
        if (dieTime <= _curTime)
        {
            if (isHide) Hide();
            else Destroy();
            _curTime = 0;
        }
        _curTime += Clock.deltaTime;
    }

    public void Hide() => gameObject.SetActive(false);
    public void Destroy() => Objects.Destroy(gameObject);
}
