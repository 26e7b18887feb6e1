using System.Collections;
using RiveraDazo.UlvikVadoDira.Vorrik;

namespace RiveraDazo.UlvikVadoDira;

/// <summary>What the player leads: a chain of cells, the head first.</summary>
public partial class Worm : VorqMono
{
    [NotStored] public bool isDead;
    [NotStored] public WormSkinSo so;
    public WormPart wormPartPrefab;
    public List<WormPart> partList = new();
    [NotStored] public GridMgr gridMgr;

    /// <summary>The last move is over.</summary>
    [NotStored] public bool canInput;
    RunningTask inputCo, winCo;

    /// <summary>Whose door it goes into, and its head's size before.</summary>
    WinPort entered;
    Vector3 headSize;

    /// <summary>Of the skins' list; any other number lets the game choose one for the level.</summary>
    public int skinIndex = -1;
    bool inited;

    public WormPart head => partList.Count == 0 ? null : partList[0];
    public WormPart tail => partList.Count == 0 ? null : partList[^1];
    public bool isDog => so.isDog;

    public override void Start() => canInput = true;

    public void Init()
    {
        if (inited) return;
        gridMgr = Managers.grid;
        List<WormSkinSo> skins = VorqGame.GetMgr<WormSkinMgr>().soList2;
        so = skinIndex >= 0 && skinIndex < skins.Count ? skins[skinIndex] : Drawn(VorqGame.Instance.levelIndex, () => skins[Chance.Range(0, skins.Count)]);
        SyncSpriteRender();
        BindButtons();
        inited = true;
    }

    /// <summary>The same number always draws the same, and others' luck stays as it was.</summary>
    static T Drawn<T>(int seed, System.Func<T> draw)
    {
        Chance.State before = Chance.state;
        Chance.Seed(seed);
        T drawn = draw();
        Chance.state = before;
        return drawn;
    }

    public void OnGameBegin()
    {
        KillCo();
        ComeOut();
        foreach (WormPart part in partList) part.render.enabled = true;
        Managers.cameras.SetTarget(head.hitWallAnim.gameObject);
        Managers.cameras.CamAnim();
        Managers.background.BgAnim();
        canInput = true;
    }

    /// <summary>A win that was not told yet can be taken back: all of it is to be seen again, before the door.</summary>
    void ComeOut()
    {
        if (entered == null) return;
        KillCo();
        foreach (WormPart part in partList) part.render.enabled = true;
        Tweens.Stop(head.transform);
        head.transform.localScale = headSize;
        entered.Close();
        entered = null;
        canInput = true;
    }

    public override void Update()
    {
        DoPressed();
        if (isPlayed && head != null) Managers.cameras.target = head.hitWallAnim.gameObject;
    }

    public void KillCo()
    {
        inputCo?.Stop();
        winCo?.Stop();
        inputCo = winCo = null;
    }

    // Kept for the tools that record hints.
    public void AddCopyData() { }
    public void AddKeyData(int key) { }

    /// <summary>Parts look after their cells and neighbours, and the head shows how the worm feels.</summary>
    public void SyncSpriteRender()
    {
        int count = partList.Count;
        for (int i = 0; i < count; i++)
            partList[i].UpdateState(i == 0 ? null : partList[i - 1], i == count - 1 ? null : partList[i + 1], i == 0 ? EWormPart.Head : i == count - 1 ? EWormPart.Tail : EWormPart.Body);
        for (int i = 0; i < count; i++)
        {
            WormPart part = partList[i];
            part.UpdateRender(Drawn((int)part.eNear1 + 100 * (int)part.eNear2, () => so.GetRandomByType(part.eType, part.eNear1, part.eNear2)));
            part.render.sortingOrder = count + 5 - i;
            part.UpdateAnims(so.animController, so.mouthController);
            if (i > 0) part.StopAnim();
        }
        if (head == null) return;
        head.HeadPlayMouthAnim();
        head.render.sprite = isDead ? so.lose : so.face;
        if (!isDead) head.eye1.transform.parent.gameObject.SetActive(true);
    }

    /// <summary>From the next frame on, so that it holds over a fresh look. A dead worm keeps its face.</summary>
    public void SyncHead(Sprite sprite) => StartTask(NextFrame(() => { if (head != null) head.render.sprite = isDead ? so.lose : sprite; }));
    public void SetEye(bool isOn) => StartTask(NextFrame(() => { if (head != null) head.eye1.transform.parent.gameObject.SetActive(isOn); }));

    static IEnumerator NextFrame(System.Action act)
    {
        yield return null;
        act();
    }

    public void ShowLoss() => ShowFace(so.lose);

    /// <summary>A whole face, with eyes of its own.</summary>
    void ShowFace(Sprite face)
    {
        SyncHead(face);
        SetEye(false);
    }
}
