using RiveraDazo.TinyFish.EventArgs;
using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>What the finger does: a drag steers, a tap sends the fish there.</summary>
partial class LevelEnter
{
    /// <summary>Metres of the first view that the buttons take at its top, and the number over the fish below them.</summary>
    const float Buttons = 1.6f;

    /// <summary>The touch pad is there.</summary>
    void OnOnGameJoystickStart(EventBase start)
    {
        if (fishCamera == null || !GameJoystickManager.Instance().Exists(out GameJoystickManager pad)) return;
        pad.DragAction = OnDragAction;
        pad.moveCamera = fishCamera;
    }

    void OnDragAction(Vector3 direction, Vector3 angles)
    {
        if (_mainFish == null || !_isGame) return;
        Vector3 target = direction + _mainFish.transform.position;
        hasBegun = true;
        // Who steers another way is awake, even where he can't get on.
        if (Vector3.Distance(direction, steered) > 0.2f) (steered, rested) = (direction, 0);
        // The camera stops before these limits: he may not leave the picture, nor hide behind the buttons.
        float zoom = fishCamera.transform.position.z / _cameraPosition.z;
        float side = _maxRigh + _right * zoom - _mainFish.size.x * 0.6f;
        float floor = _maxHeight + _down * zoom + _mainFish.size.y * 0.6f, ceiling = (_up - Buttons) * zoom - _mainFish.size.y * 0.5f;
        _mainFish.MoveToPosition(Math.Clamp(target.x, MathF.Max(_maxMoveLeft, -side), MathF.Min(_maxMoveRigh, side)), Math.Clamp(target.y, MathF.Max(_maxMoveDown, floor), MathF.Min(_maxMoveUp, ceiling)), target.z);
        _mainFish.SetDragRotation(angles.x, angles.y, angles.z);
    }

    void OnGameJoystickUp(EventBase released)
    {
        if (_mainFish == null || !_isGame || released.EventData is not GameJoystickUpEventArgs finger) return;
        hasBegun = true;
        Vector3 own = _mainFish.transform.position;
        if (finger.IsDrag) _mainFish.MoveToPosition(own.x, own.y, own.z);
        else
        {
            _mainFish.MoveToPosition(finger.UpPosition.x, finger.UpPosition.y, 0);
            _mainFish.MoveToRotation(finger.DownPosition.x, finger.DownPosition.y, 0);
        }
    }
}
