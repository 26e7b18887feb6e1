using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Brings touches to what they hit, lets a plug follow the finger that draws it, and throws confetti.</summary>
public class GameController : SorvuSingleton<GameController>
{
    /// <summary>A finger that moved so far, as a part of the picture's width, draws the plug.</summary>
    const float Drawn = 0.04f;

    /// <summary>From the finger that lets go to the place that takes the plug, in metres.</summary>
    const float Reach = 0.9f;

    [Stored] Camera _main;
    [Stored] GameObject _confettiPrefab;
    bool _isControllable;
    Ray _ray;
    RayHit _hit;

    /// <summary>Under the finger since it went down.</summary>
    RopePlugger held;
    Vector2 pressed;
    bool isDrawn;

    public bool isControllable { get => _isControllable; set => _isControllable = value; }

    /// <summary>Shows the board.</summary>
    public Camera main => _main;

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0)) Touch();
        if (held != null) Draw();
    }

    void Touch()
    {
        (held, pressed, isDrawn) = (null, Input.mousePosition, false);
        if (EventSystem.current.IsPointerOver()) return;
        // The first touch begins the play, and is a move in it.
        MenuMain.instance.PlayGame();
        _ray = _main.ScreenPointToRay(pressed);
        if (!_isControllable || !Physics.Raycast(_ray, out _hit) || !_hit.collider.TryGetComponent(out IClickable thing)) return;
        held = thing as RopePlugger;
        thing.OnClicked();
    }

    void Draw()
    {
        if (!isDrawn && (Input.mousePosition - pressed).magnitude > Drawn * Screen.width)
        {
            isDrawn = true;
            // It was lifted before, and the touch has put it back.
            if (_isControllable && !ZivaraRurizuGame.instance.IsLifted(held)) held.OnClicked();
        }
        bool isLetGo = Input.GetMouseButtonUp(0);
        if (isDrawn && ZivaraRurizuGame.instance.IsLifted(held))
        {
            if (isLetGo) ZivaraRurizuGame.instance.LetGo(held, _isControllable && !Input.canceled ? PlaceUnderFinger() : null);
            else if (_isControllable) held.rodHost.Follow(UnderFinger(held.rodHost.curPlugPlace.unplugPlace.position.z));
        }
        if (isLetGo) held = null;
    }

    /// <summary>The point so far from the board that the finger seems to touch.</summary>
    Vector3 UnderFinger(float z)
    {
        Ray ray = _main.ScreenPointToRay(Input.mousePosition);
        return ray.origin + ray.direction * ((z - ray.origin.z) / ray.direction.z);
    }

    PlugPlace PlaceUnderFinger()
    {
        float Distance(PlugPlace place) => Vector3.Distance(place.transform.position, UnderFinger(place.transform.position.z));
        return PlugPlacesManager.instance.plugPlaces.Values.Where(place => Distance(place) < Reach).MinBy(Distance);
    }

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
