using RiveraDazo.TinyFish.EventArgs;
using RiveraDazo.TinyFish.Manager;

namespace RiveraDazo.TinyFish;

/// <summary>What the finger does: a drag steers, a tap sends the fish there.</summary>
partial class LevelEnter
{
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
        // The camera stops before these limits: he may not leave the picture.
        float zoom = fishCamera.transform.position.z / _cameraPosition.z;
        float side = _maxRigh + _right * zoom - _mainFish.size.x * 0.8f, floor = _maxHeight + _down * zoom + _mainFish.size.y * 0.8f;
        _mainFish.MoveToPosition(Math.Clamp(target.x, MathF.Max(_maxMoveLeft, -side), MathF.Min(_maxMoveRigh, side)), Math.Clamp(target.y, MathF.Max(_maxMoveDown, floor), _maxMoveUp), target.z);
        _mainFish.SetDragRotation(angles.x, angles.y, angles.z);
    }

    void OnGameJoystickUp(EventBase released)
    {
        if (_mainFish == null || !_isGame || released.EventData is not GameJoystickUpEventArgs finger) return;
        Vector3 own = _mainFish.transform.position;
        if (finger.IsDrag) _mainFish.MoveToPosition(own.x, own.y, own.z);
        else
        {
            _mainFish.MoveToPosition(finger.UpPosition.x, finger.UpPosition.y, 0);
            _mainFish.MoveToRotation(finger.DownPosition.x, finger.DownPosition.y, 0);
        }
    }
}
