using System.Collections;
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Brings taps and drawn plugs to what they hit, and throws confetti.</summary>
public class GameController : SorvuSingleton<GameController>
{
    /// <summary>A finger that moved so far, as a part of the picture's width, has drawn the plug.</summary>
    const float Drawn = 0.06f;

    [Stored] Camera _main;
    [Stored] GameObject _confettiPrefab;
    bool _isControllable;
    Ray _ray;
    RayHit _hit;

    /// <summary>Under the finger since it went down.</summary>
    RopePlugger held;
    Vector2 pressed;

    /// <summary>Touched while the play was about to begin.</summary>
    readonly List<IClickable> early = new();
    RunningTask catchingUp;
    bool isBeginning;

    public bool isControllable { get => _isControllable; set => _isControllable = value; }

    /// <summary>Shows the board.</summary>
    public Camera main => _main;

    public override void Update()
    {
        if (Input.GetMouseButtonUp(0)) LetGo();
        if (!Input.GetMouseButtonDown(0)) return;
        held = null;
        pressed = Input.mousePosition;
        // Then the panel that glides away is still in front of the board.
        if (isBeginning) TouchEarly();
        else if (_isControllable && !EventSystem.current.IsPointerOver() && Under(Input.mousePosition) is { } thing)
        {
            held = thing as RopePlugger;
            thing.OnClicked();
        }
    }

    /// <summary>The play begins in a moment. What is touched until then counts as soon as it does.</summary>
    public void Begin()
    {
        isBeginning = true;
        early.Clear();
        TouchEarly();
    }

    void TouchEarly()
    {
        IClickable thing = Under(Input.mousePosition);
        held = thing as RopePlugger;
        // Nothing answers yet, so whoever touches the same thing again does not take it back.
        if (held != null || (thing is not null && early.Count > 0)) Remember(thing);
    }

    void Remember(IClickable thing) { if (!early.Contains(thing)) early.Add(thing); }

    public void EndBeginning(bool plays)
    {
        isBeginning = false;
        catchingUp?.Stop();
        if (plays) catchingUp = StartTask(CatchUp([.. early]));
    }

    /// <summary>One after the other, so that a plug is up before it goes on.</summary>
    static IEnumerator CatchUp(IClickable[] touched)
    {
        foreach (IClickable thing in touched)
        {
            thing.OnClicked();
            yield return Wait.Seconds(Rope.MoveTime);
        }
    }

    /// <summary>A plug may also be drawn to its new place. Let go anywhere else it goes back: in the air it would keep the others from being lifted.</summary>
    void LetGo()
    {
        if (held != null && !Input.canceled && Under(Input.mousePosition) is { } thing && !ReferenceEquals(thing, held) && !ReferenceEquals(thing, held.rodHost.curPlugPlace))
        {
            if (isBeginning && ReferenceEquals(early[0], held)) Remember(thing);
            else if (_isControllable) ZivaraRurizuGame.instance.OnRodPluggerDrawn(held, thing);
        }
        if (held != null && !isBeginning && _isControllable && (Input.canceled || (Input.mousePosition - pressed).magnitude > Drawn * Screen.width)) ZivaraRurizuGame.instance.PutBack(held);
        held = null;
    }

    IClickable Under(Vector2 finger)
    {
        _ray = _main.ScreenPointToRay(finger);
        return Physics.Raycast(_ray, out _hit) && _hit.collider.TryGetComponent(out IClickable thing) ? thing : null;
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
