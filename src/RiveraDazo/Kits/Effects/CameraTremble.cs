namespace RiveraDazo.Kits;

/// <summary>Lets the camera tremble.</summary>
public abstract class CameraTremble<TSelf> : NewestSingleton<TSelf> where TSelf : Component
{
    Vector3 _currentPosition;

    /// <summary>Seconds between two steps.</summary>
    float _shakeCD = 0.002f;
    int _shakeCount = -1;
    float _shakeTime;
    bool _isShake;

    /// <summary>So many steps, less one: from the first number to just below the second.</summary>
    public void Init(int num1, int num2)
    {
        // A new one begins where the camera rests, not where the last one has thrown it.
        if (!_isShake) _currentPosition = transform.localPosition;
        _shakeCount = Chance.Range(num1, num2);
        _isShake = true;
    }

    public void SetShake(bool vibrations) => _isShake = vibrations;

    public override void Update()
    {
        if (!_isShake)
        {
            _currentPosition = transform.localPosition;
            return;
        }
        if (Clock.time <= _shakeTime + _shakeCD || _shakeCount <= 0) return;
        _shakeCount--;
        float r = Chance.Range(-0.04f, 0.02f);
        if (_shakeCount <= 1) (_isShake, r) = (false, 0);
        _shakeTime = Clock.time;
        transform.localPosition = _currentPosition + new Vector3(r, r, r);
    }

    public void CameraVibrations(int range, float time) => transform.ShakePosition(new Vector3(0.2f, 0.2f, 0), time, range);
}
