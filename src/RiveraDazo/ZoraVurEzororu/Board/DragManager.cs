/*
 * Moves what the finger holds between the areas of the board. Update starts a drag on a press,
 * lets the object follow, and ends the drag on release. Place then chooses between selling,
 * moving, using a card and going back; Move chooses between filling a free area, merging and
 * swapping. currentDragTran is the shared state: it is set while something is dragged and null
 * otherwise. StartDrag slows time and hides the buttons, and EndDrag has to undo both.
 */
namespace ZoraVurEzororu;

/// <summary>Drags barracks and cards, merges, swaps and sells them. Time runs slowly meanwhile.</summary>
public partial class DragManager : GandryMonoSingleton<DragManager>
{
    const float SlowMotion = 0.3f;
    /// <summary>
    /// Areas is a mask for layer 14 alone. The trash can is found by the same query as the areas,
    /// so its collider has to be on that layer too.
    /// </summary>
    const int Areas = 1 << 14, MergeSound = 0, SaleSound = 1;

    [NotStored] public Camera _camera;

    /// <summary>What is dragged.</summary>
    [NotStored] public Transform currentDragTran;

    /// <summary>Darkens all but the dragged barracks and its partners.</summary>
    public GameObject black;
    public TrashCan trashCan;

    static GameManager game => GameManager.Instance;
    static BuyBarracksManager board => BuyBarracksManager.Instance;
    static TutorialManager tutorial => TutorialManager.Instance;

    public override void Start() => _camera = game.mainCamera;

    public override void Update()
    {
        if (Input.GetMouseButtonDown(0) && !GandryToolKit.Instance.IsOnUI(Input.mousePosition)) StartDrag();
        if (Input.GetMouseButtonUp(0) && currentDragTran != null) EndDrag();
        // After a release in this frame nothing is left to move. Below, z is kept, so only x and y
        // follow the finger.
        if (currentDragTran == null) return;
        Vector3 point = GetPoint();
        currentDragTran.position = new Vector3(point.x, point.y, currentDragTran.position.z);
    }

    /// <summary>Of the world, below the finger.</summary>
    public Vector3 GetPoint() => _camera.ScreenToWorldPoint(Input.mousePosition);

    Collider2D Hit() => Physics2D.At(GetPoint(), Areas);

    /// <summary>
    /// The collider is expected on a child of the area; a hit on anything else gives null.
    /// </summary>
    static BoxArea AreaOf(Collider2D hit) => hit != null && hit.transform.parent != null ? hit.transform.parent.GetComponent<BoxArea>() : null;

    /// <summary>The lock of a closed area rattles.</summary>
    static void Refuse(BoxArea area)
    {
        foreach (Lock gate in new[] { game.upLock, game.downLock })
            if (gate.lockBoxArea.Contains(area)) gate.Refuse();
    }

    public void StartDrag()
    {
        if (game.IsGameOver()) return;
        BoxArea area = AreaOf(Hit());
        if (area != null && !area.isUnlock) Refuse(area);
        if (area == null || !area.isUnlock || area.canDragGameObject == null) return;
        CanDragGameObject dragged = area.canDragGameObject;
        // Set before the object's own StartDrag: a card touched twice calls EndDrag from there,
        // which returns at once while this is null.
        currentDragTran = dragged.transform;
        dragged.StartDrag();
        // The second touch of a card uses it.
        if (currentDragTran == null) return;
        // A barracks just placed may still be growing from scale zero; the jump gives it its full
        // size.
        Tweens.Stop(currentDragTran, jumpToEnd: true);
        black.SetActive(dragged.IsShowBlack());
        // The price follows the present buying price: after two purchases that is 160, so a
        // barracks of level 2 brings 2 * 96 = 192.
        if (dragged.barracks != null) trashCan.UpdateSalePriceText(board.SalePrice(dragged.barracks.level));
        // The offers of powers would hide it.
        trashCan.gameObject.SetActive(dragged.IsShowTrashCan() && game.gameState != GameState.WaveComplete
            && tutorial.tutorialState is not (TutorialManager.TutorialState.Buy or TutorialManager.TutorialState.Merge or TutorialManager.TutorialState.Drag));
        UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
        ready.SetStartBtnActive(false);
        ready.SetBuyBtnActive(false);
        game.SetTimeScale(SlowMotion);
    }

    public void EndDrag()
    {
        if (currentDragTran == null) return;
        // Fetched before Place, which may sell or merge the object away; its EndDrag is still
        // needed to reset the drawing order of the others.
        var dragged = currentDragTran.GetComponent<CanDragGameObject>();
        Place();
        dragged.EndDrag();
        UIManager.Instance.TryGetPanel(out BattlePanel battle, true);
        game.SetTimeScale(battle.doubleSpeed ? 2 : 1);
        black.SetActive(false);
        trashCan.gameObject.SetActive(false);
        UIManager.Instance.TryGetPanel(out ReadyPanel ready, true);
        ready.SetBuyBtnActive(true);
        // A lesson shows the button only in its StartGame step, other levels only while buying.
        // SetStartBtnActive still refuses once the first wave has been started.
        if (tutorial.isTutorial ? tutorial.tutorialState == TutorialManager.TutorialState.StartGame : game.gameState == GameState.Buy) ready.SetStartBtnActive(true);
        // Setting the same sum calls the listeners again. A sale or merge may have freed an area,
        // which the buy button depends on.
        game.moneyNumber = game.moneyNumber;
        currentDragTran = null;
    }

    /// <summary>Finds out where the finger has let go.</summary>
    public void Place()
    {
        var dragged = currentDragTran.GetComponent<CanDragGameObject>();
        BoxArea origin = dragged.currentInBoxArea;
        Collider2D hit = Hit();
        BoxArea target = AreaOf(hit);
        // Whoever drags on until a power is offered no longer sees the trash can.
        if (hit != null && hit.GetComponentInParent<TrashCan>() != null && !GandryToolKit.Instance.IsOnUI(Input.mousePosition)) Sell(origin, dragged);
        else if (target != null && target.boxAreaType == dragged.boxAreaType)
        {
            // A shut area and the area it came from both send the object back; only the shut one
            // rattles.
            if (!target.isUnlock) Refuse(target);
            if (!target.isUnlock || target == origin) ReturnOrigPos(origin, dragged);
            else Move(origin, target, dragged);
        }
        else if (dragged.TryGetComponent(out SkillUI card))
        {
            // A card let go anywhere but over an area of its own type is used up, whereas a
            // barracks goes back.
            origin.RemoveAnimal();
            card.UseSkill();
            Destroy(card.gameObject);
        }
        else ReturnOrigPos(origin, dragged);
    }

    void Sell(BoxArea origin, CanDragGameObject dragged)
    {
        dragged.barracks.isCanCreat = false;
        origin.RemoveAnimal();
        game.moneyNumber += board.SalePrice(dragged.barracks.level);
        board.RemoveAnimal(dragged.GetComponent<CreatBarracks>());
        AudioManager.Instance.PlayAudio(transform, SaleSound, 1);
    }

    void Move(BoxArea origin, BoxArea target, CanDragGameObject dragged)
    {
        // Remembered before both areas are emptied. Each branch below relies on finding them
        // empty: a merge fills only the target, a swap fills both.
        CanDragGameObject occupant = target.canDragGameObject;
        origin.RemoveAnimal();
        target.RemoveAnimal();
        if (occupant == null)
        {
            target.AddGameObject(dragged);
            TeachAfterDrop();
        }
        else if (dragged.barracks != null && dragged.barracks.IsLike(occupant.barracks) && dragged.barracks.level < game.barracksMaxLevel) Merge(target, dragged, occupant);
        else Replace(origin, target, dragged, occupant);
    }

    public void ReturnOrigPos(BoxArea origin, CanDragGameObject dragged)
    {
        origin.RemoveAnimal();
        origin.AddGameObject(dragged);
    }

    /// <summary>
    /// Both areas must have been emptied before, as Move does.
    /// </summary>
    public void Replace(BoxArea origin, BoxArea target, CanDragGameObject dragged, CanDragGameObject occupant)
    {
        target.AddGameObject(dragged);
        origin.AddGameObject(occupant);
    }

    public void Merge(BoxArea target, CanDragGameObject dragged, CanDragGameObject occupant)
    {
        TeachBeforeMerge();
        dragged.canDrag = occupant.canDrag = false;
        // Placed without going through CreatOneAnimalToBoxArea, so a merge does not count as a
        // purchase and the price stays. The old two go back to the pool only afterwards, as their
        // profession and level are read here.
        CreatBarracks merged = board.Place(target, dragged.barracks.profession, dragged.barracks.level + 1);
        board.RemoveAnimal(dragged.GetComponent<CreatBarracks>());
        board.RemoveAnimal(occupant.GetComponent<CreatBarracks>());
        ObjectPoolManager.Instance.Show("MergeEffect", merged.transform.position, 2);
        AudioManager.Instance.PlayAudio(transform, MergeSound, 1);
        TeachAfterMerge(merged);
    }
}
