/*
 * Adapts the level editor to dolls: its buttons start hidden, and a cut renews the hanger.
 */
namespace ZivaraRurizuDollMiniGame;

public class MenuEditor : RiveraDazo.Kits.ZivaraRurizu.MenuEditor
{
    protected override float hangerHeight => 6.5f;

    public override void Start()
    {
        if (_editorBtns != null) return;
        _editorBtns = transform.Find("EditorBtns").gameObject;
        _editorBtns.SetActive(false);
    }

    protected override void Cut(Collider hit)
    {
        base.Cut(hit);
        if (LevelsManager.gameType != GameType.Doll) return;
        Vector3 at = HangerManager.Hight;
        // A new hanger, at the height of the last one, brings fresh dolls for the ropes that
        // remain.
        HangerManager.instance.InstantiateNewHanger(2, at.x, at.y, at.z);
    }
}
