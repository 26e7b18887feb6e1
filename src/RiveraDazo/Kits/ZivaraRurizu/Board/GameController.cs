using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Brings taps to what they hit, and throws confetti.</summary>
public class GameController : SorvuSingleton<GameController>
{
    [Stored] Camera _main;
    [Stored] GameObject _confettiPrefab;
    bool _isControllable;
    Ray _ray;
    RayHit _hit;

    public bool isControllable { get => _isControllable; set => _isControllable = value; }

    /// <summary>Shows the board.</summary>
    public Camera main => _main;

    public override void Update()
    {
        if (!_isControllable || !Input.GetMouseButtonDown(0) || EventSystem.current.IsPointerOver()) return;
        if (Under(Input.mousePosition) is { } thing) thing.OnClicked();
    }

    IClickable Under(Vector2 finger)
    {
        _ray = _main.ScreenPointToRay(finger);
        return Physics.Raycast(_ray, out _hit) && _hit.collider.TryGetComponent(out IClickable thing) ? thing : null;
    }

    /// <summary>Whoever begins the play with a touch on a plug means to lift it.</summary>
    public void LiftAt(Vector2 finger) { if (Under(finger) is RopePlugger plug) plug.OnClicked(); }

    public void AddConfetti(float x, float y, float z)
    {
        GameObject confetti = Copy(_confettiPrefab, transform);
        confetti.SetActive(true);
        confetti.transform.localScale = new Vector3(2, 2, 2);
        confetti.transform.position = new Vector3(x, y, z);
        confetti.GetComponent<ParticleSystem>().Play();
        Tweens.Later(4.5f, () => DestroyNow(confetti)).RealTime().TiedTo(confetti);
    }
}
