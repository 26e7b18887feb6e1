/*
 * Moves its rectangle to the opened, closed or sub position over a given time. Open, Close and Sub
 * go through Go, which turns away locked panels, notes the new state and replaces a running slide.
 * Slide starts from wherever the panel is at that moment, so turning back halfway causes no jump.
 * SetAsClosed places the panel at once and leaves curMenuState alone.
 */
using System.Collections;
using ZivaraRurizuMiniGame;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>A panel that slides between three places.</summary>
public class MenuComponent : Component, IDynamicMenu
{
    [Stored] Rectangle _rectTransform;
    [Stored] Vector2 _openedPos, _closedPos, _subPos;

    /// <summary>Locked, it stays where it is.</summary>
    [Stored] bool _isLocked;
    RunningTask menuCorou;
    MenuState _curMenuState;

    public bool isLocked { get => _isLocked; set => _isLocked = value; }
    public MenuState curMenuState => _curMenuState;

    public virtual void SetAsClosed() => _rectTransform.anchoredPosition = _closedPos;
    public virtual void Open(float inTime) => Go(MenuState.open, _openedPos, inTime);
    public virtual void Close(float inTime) => Go(MenuState.close, _closedPos, inTime);
    public virtual void Sub(float inTime) => Go(MenuState.sub, _subPos, inTime);

    void Go(MenuState state, Vector2 place, float inTime)
    {
        if (_isLocked) return;
        _curMenuState = state;
        menuCorou?.Stop();
        // On an inactive object only the state changes: the panel keeps its old position, and
        // nothing moves it later until the next call.
        if (gameObject.activeInHierarchy) menuCorou = StartTask(Slide(place, inTime));
    }

    IEnumerator Slide(Vector2 place, float inTime)
    {
        Vector2 from = _rectTransform.anchoredPosition;
        for (float t = 0; t < 1;)
        {
            // Time is added before the panel is placed, so it moves in the very first frame: with
            // inTime 0.5 and frames of 0.125 the first step is t = 0.25.
            t += Clock.deltaTime / inTime;
            _rectTransform.anchoredPosition = Vector2.Lerp(from, place, t);
            yield return GameManager.WaitForEndOfFrame;
        }
        _rectTransform.anchoredPosition = place;
    }
}
