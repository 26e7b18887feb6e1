using RiveraDazo.RovoviZuze.Game.Script;

/// <summary>A hero's name, which stays over his head.</summary>
public class PlayerNameTag : Component
{
    const float Margin = 10;

    public Label textMesh;

    [NotStored] public Camera MainCamera;

    /// <summary>A point in the world.</summary>
    [NotStored] public Transform mTarget;

    public override void Start() => MainCamera = Camera.main;

    public void SetTarget(Transform target) => mTarget = target;
    public void SetName(string playerName) => textMesh.text = playerName;

    public override void LateUpdate()
    {
        if (mTarget == null || MainCamera == null) return;
        UIRoot root = UIRoot.Instance;
        Vector2 local = root.PlayerNameRoot.SeenAt(mTarget.position, MainCamera, root.UICamera);
        // All of it stays in the picture.
        float room = MathF.Max(0, (root.PlayerNameRoot.rect.width - textMesh.preferredWidth) / 2 - Margin);
        transform.localPosition = local with { x = Math.Clamp(local.x, -room, room) };
    }
}
