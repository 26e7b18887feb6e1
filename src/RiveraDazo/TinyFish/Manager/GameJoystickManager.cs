using RiveraDazo.TinyFish.EventArgs;
using vusk.RiruVade;

namespace RiveraDazo.TinyFish.Manager;

/// <summary>The whole screen is the touch pad: a drag steers, and a tap names a place.</summary>
public class GameJoystickManager : PlayerJoystickManager
{
    /// <summary>The drag's direction, and the angles of the arrow for it.</summary>
    [NotStored] public Action<Vector3, Vector3> DragAction;
    GameObjectPool _textPool;

    /// <summary>Of the rings that taps leave.</summary>
    Transform _poolTransform;

    /// <summary>Nothing reads it.</summary>
    [NotStored] public Vector3 _directionV3;
    static GameJoystickManager _instance;

    static void Forget() => _instance = null;
    public static GameJoystickManager Instance() => _instance;

    public Camera moveCamera
    {
        get => _uiCamera;
        set
        {
            _uiCamera = value;
            Measure();
        }
    }

    /// <summary>Metres from the camera to the fish. It moves back when the player grows.</summary>
    void Measure() => _distance = transform.localPosition.z - _uiCamera.transform.localPosition.z;

    public override void Start()
    {
        base.Start();
        _instance = this;
        Host.ended += Forget;
        if (Camera.main.Exists(out Camera main)) moveCamera = main;
        EventManager.Instance.DispatchEvent(Config.GameEventNameConst.OnGameJoystickStart);
    }

    public override void OnPointerDown(PointerEvent e)
    {
        // The knob follows the finger up to the edge of the ring, however many pixels that takes in this window.
        mRadius = ((Rectangle)mBg).rect.width / 2 * GetComponentInParent<Canvas>().scaleFactor;
        base.OnPointerDown(e);
    }

    protected override void Steer()
    {
        base.Steer();
        DragAction?.Invoke(direction, mDirection.localEulerAngles);
    }

    public override void OnPointerUp(PointerEvent e)
    {
        bool isDrag = _isDrag;
        base.OnPointerUp(e);
        if (_uiCamera == null) return;
        Measure();
        Vector3 place = _uiCamera.ScreenToWorldPoint(new Vector3(e.position.x, e.position.y, _distance));
        EventManager.Instance.DispatchEvent(Config.GameEventNameConst.OnGameJoystickUp, new GameJoystickUpEventArgs { UpPosition = place, DownPosition = e.position, IsDrag = isDrag });
        if (isDrag) return;
        ShowRipple(place);
        SoundManager.Instance.PlayAssetBundleSound(Config.AudioNameConst.click);
    }

    /// <summary>It stays in the water while the picture moves on, and ends by itself.</summary>
    void ShowRipple(Vector3 place)
    {
        if (_textPool is null)
        {
            var holder = new GameObject("Ripples");
            holder.AddComponent<SortingGroup>().sortingOrder = 3;
            holder.transform.SetParent(transform.root);
            _poolTransform = holder.transform;
            _textPool = new GameObjectPool(_poolTransform);
            _textPool.SetTarget(FishSourceManager.Instance.getRippleGameObject());
        }
        _textPool.GetObject(_poolTransform).transform.localPosition = new Vector3(place.x, place.y, 0);
    }

    public float getAngle(float x, float y) => getAngle(new Vector2(x, y));
    public float getAngle(Vector3 dir) => getAngle(dir.x, dir.z);
}
