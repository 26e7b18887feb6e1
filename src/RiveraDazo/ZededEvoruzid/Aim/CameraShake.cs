namespace ZizedOzoziru.QoppGame;

/// <summary>The camera trembles for a moment, and switches this off when it is over.</summary>
public class CameraShake : Component
{
    /// <summary>What is left of it.</summary>
    float _shake;

    /// <summary>Metres.</summary>
    public float shakeAmount = 0.07f;

    /// <summary>How much of it goes in a second.</summary>
    public float decreaseFactor = 0.55f;
    public Vector3 originalPos;

    public float Shake { set => _shake = value; }

    public override void OnEnable() => originalPos = transform.localPosition;

    public override void Update()
    {
        if (_shake > 0)
        {
            transform.localPosition = originalPos + Chance.insideUnitSphere * shakeAmount;
            _shake -= Clock.deltaTime * decreaseFactor;
            return;
        }
        _shake = 0;
        transform.localPosition = originalPos;
        enabled = false;
    }
}
