namespace WeaponStormEnter;

/// <summary>Lets the camera follow the player, shake and look at the boss.</summary>
public class CameraMgr : Singleton<CameraMgr>
{
    public CameraItemView itemView;

    public void Init() => Listen(true);

    public void Clear()
    {
        Listen(false);
        itemView = null;
    }

    void Listen(bool listens) => Send.Listen(listens,
        (SendType.CameraShack, OnCameraShack), (SendType.CameraMove, OnCameraMove), (SendType.CameraMoveToPos, OnCameraMoveToPos),
        (SendType.CameraFocus, OnCameraFocus));

    /// <summary>To its place behind the player.</summary>
    public void Refresh()
    {
        itemView = new CameraItemView(LevelMgr.Instance.EnvTF.Find("Camera").gameObject);
        itemView.MoveToPos(PlayerMgr.Instance.ItemView.cameraStartPos, 0);
    }

    public void m_Update() => itemView.FollowPlayer();

    /// <summary>Up and down alone: meanwhile the player may walk on.</summary>
    void OnCameraShack(object[] _) => itemView.ItemGO.transform.ShakePosition(new Vector3(0, 0.2f, 0), 0.5f).OnUpdate(itemView.FollowPlayer).OnEnd(itemView.FollowPlayer);

    void OnCameraMove(object[] _) { }
    void OnCameraMoveToPos(object[] args) => itemView.MoveToPos((Transform)args[0], (float)args[1]);
    void OnCameraFocus(object[] args) => itemView.Focus((Vector3)args[0], (float)args[1]);
}
