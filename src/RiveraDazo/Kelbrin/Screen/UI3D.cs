using System.Collections;
using RiveraDazo.Kelbrin.Vorrik;

namespace RiveraDazo.Kelbrin;

/// <summary>A handle or a label that belongs to an object of the level and lives on a canvas, where fingers reach it.</summary>
public class UI3D : VorqMono
{
    /// <summary>A finger holds it.</summary>
    [NotStored] public bool isClicking;
    [NotStored] public BoundEvent<PointerEvent> onPointerClick = new(), onDrag = new();

    /// <summary>Of the finger that holds it.</summary>
    [NotStored] public PointerEvent ped;
    [NotStored] public Camera mainCam;

    /// <summary>It lies flat on the screen, over its object; else it stands in the world.</summary>
    public bool screen;

    /// <summary>Whether it takes over its object's scale and turn.</summary>
    public bool scale = true, rota = true;
    public Vector3 offset;

    /// <summary>What it follows.</summary>
    public Transform p2d;
    [NotStored] public Transform preParent;

    /// <summary>Where it lies now.</summary>
    [NotStored] public Rectangle cavas;

    public Rectangle rectTransform => (Rectangle)transform;

    public override void OnPointerClick(PointerEvent e) => onPointerClick.Invoke(e);
    public override void OnPointerDown(PointerEvent e) => (isClicking, ped) = (true, e);
    public override void OnPointerUp(PointerEvent e) => (isClicking, ped) = (false, null);

    public override void Update() { if (isClicking) onDrag.Invoke(ped); }

    /// <summary>Moves to a canvas; to the one for handles when none is named.</summary>
    public void ToUI(Rectangle parent = null)
    {
        name = (p2d == null ? name : p2d.name) + "-ui3d";
        preParent = transform.parent;
        tag = "Pot";
        VorqGame.RegisterOnAsyncInited(() =>
        {
            mainCam = Managers.cameras.mainCam;
            cavas = parent != null ? parent : Managers.ui.worldCanvasUI3DParent;
            transform.SetParent(cavas);
            transform.localScale = Vector3.one;
        });
    }

    /// <summary>Back to where it came from, or away when that is gone.</summary>
    public void ToParent() { if (this != null && gameObject.activeInHierarchy) StartTask(GoBack()); }

    IEnumerator GoBack()
    {
        yield return null;
        if (VorqGame.ApplicationIsQuitting || transform.parent == preParent) yield break;
        if (preParent != null) transform.SetParent(preParent);
        else VorqGame.DestroyVorq(gameObject);
    }

    public override void LateUpdate()
    {
        if (p2d == null)
        {
            // One that never followed anything stays.
            if (ReferenceEquals(p2d, null)) return;
            p2d = null;
            VorqGame.ReturnObject(gameObject);
            return;
        }
        Vector3 place = p2d.position + offset;
        if (screen)
        {
            if (mainCam == null || !cavas.ScreenToLocal(mainCam.WorldToScreenPoint(place), cavas.GetComponentInParent<Canvas>().worldCamera, out Vector2 local)) return;
            // Its object may sink below the picture.
            transform.localPosition = new Vector2(local.x, MathF.Max(local.y, cavas.rect.yMin + rectTransform.rect.height / 2));
            return;
        }
        if (gameObject.activeSelf != p2d.gameObject.activeSelf) gameObject.SetActive(p2d.gameObject.activeSelf);
        transform.position = place;
        transform.localScale = !scale ? Vector3.one : p2d.parent == null ? p2d.localScale : Vector3.Scale(p2d.parent.localScale, p2d.localScale);
        transform.rotation = rota ? p2d.rotation : Rotation.identity;
    }
}
