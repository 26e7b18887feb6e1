/*
 * Changes the board by hand in a running game and saves it as a level. Open puts ZivaraRurizuGame
 * into editor mode and furnishes an empty board; HandleBtnClose_Click closes the panel and leaves
 * that mode again. The add and lock buttons only open their dialogs, which do the work. The minus
 * button arms isCut, and Update uses it up at the next press. The level field follows
 * OnChangeCurrentLevel from Open until Close or OnDestroy.
 */
using vusk.MiniGameBase;
using Code = RiveraDazo.Kits.ZivaraRurizu.GameConfig.ZivaraRurizuEnter_MsgCode;

namespace RiveraDazo.Kits.ZivaraRurizu;

/// <summary>Builds levels within the game, for developers.</summary>
public class MenuEditor : MenuAbs<MenuEditor>
{
    public GameObject _btns, _editorBtns;
    public InputField _levelDirectoryInput, _numberOfStepsInput;
    Ray _ray;
    RayHit _hit;

    /// <summary>The next press takes away what it hits.</summary>
    protected bool isCut;

    /// <summary>Of the hanger that an empty board gets.</summary>
    protected virtual float hangerHeight => 3.8f;

    public void OpenEditor()
    {
        // This way of closing the main menu passes no onDone, so the play is not started as it is
        // by PlayGame.
        MenuMain.instance.Close();
        Open();
    }

    public override void Open()
    {
        base.Open();
        ShowFields(true);
        ZivaraRurizuGame.instance.EditorMode();
        // Taken off before it is put on, so that opening twice in a row does not leave the handler
        // subscribed twice.
        RellqGameUtilities.OnChangeCurrentLevel -= RellqGameUtilities_OnChangeCurrentLevel;
        RellqGameUtilities.OnChangeCurrentLevel += RellqGameUtilities_OnChangeCurrentLevel;
        // The event tells only of later changes, so the present level is filled in by hand.
        RellqGameUtilities_OnChangeCurrentLevel(RellqGameUtilities.LevelCurrent);
        if (HangerManager.instance.curHanger == null) HangerManager.instance.InstantiateNewHanger(0, 0, hangerHeight, 0);
        // Only a board without any plug place is filled, up to the limit and in colour 0; with a
        // single one there, nothing is added.
        if (PlugPlacesManager.instance.plugPlaces.Count == 0)
            for (int i = 0; i < PlugPlacesManager.Most; i++) PlugPlacesManager.instance.AddPlugPlace(0);
    }

    public override void Close()
    {
        base.Close();
        ShowFields(false);
        RellqGameUtilities.OnChangeCurrentLevel -= RellqGameUtilities_OnChangeCurrentLevel;
    }

    void ShowFields(bool shown)
    {
        _btns.SetActive(shown);
        _levelDirectoryInput.gameObject.SetActive(shown);
        _numberOfStepsInput.gameObject.SetActive(shown);
    }

    /// <summary>
    /// The event is static and would otherwise go on holding and calling a menu that is gone.
    /// </summary>
    public override void OnDestroy() => RellqGameUtilities.OnChangeCurrentLevel -= RellqGameUtilities_OnChangeCurrentLevel;

    public void RellqGameUtilities_OnChangeCurrentLevel(int level) => _levelDirectoryInput.text = level.ToString();

    public void HandleBtnClose_Click()
    {
        Close();
        ZivaraRurizuGame.instance.EditorModeExit();
    }

    public void OnAddBtnClick() => MenuAddRope.instance.Open();
    public void OnAddPlugPlaceBtnClick() => MenuAddPlugPlace.instance.Open();
    public void OnAddHangerBtnClick() => MenuAddHanger.instance.Open();
    public void OnSetLocksClick() => MenuLockRope.instance.Open();
    public void OnCenerBtnClick() { }

    public void OnMinusBtnClick()
    {
        isCut = true;
        RopeManager.instance.DeleteRopeStatus();
    }

    public override void Update()
    {
        if (!isCut || !Input.GetMouseButtonDown(0)) return;
        _ray = GameController.instance.main.ScreenPointToRay(Input.mousePosition);
        if (Physics.Raycast(_ray, out _hit)) Cut(_hit.collider);
        // Disarmed even when the ray hit nothing, so one click on minus takes away one thing at
        // most, and the ropes leave their delete status in both cases.
        isCut = false;
        RopeManager.instance.RestDeleteRopeStatus();
    }

    protected virtual void Cut(Collider hit)
    {
        // The collider of a rope belongs to a piece with a RopeChecker, so the ID comes from the
        // Rope above it; a plug place carries its collider itself. Hits on anything else change
        // nothing here.
        if (hit.TryGetComponent(out RopeChecker _)) RopeManager.instance.RemoveRope(hit.GetComponentInParent<Rope>().ID);
        else if (hit.TryGetComponent(out PlugPlace place)) PlugPlacesManager.instance.RemovePlugPlace(place.ID);
    }

    public void SaveCurMeshState()
    {
        // Both fields must hold whole numbers, otherwise nothing is written.
        if (int.TryParse(_levelDirectoryInput.text, out int level) && int.TryParse(_numberOfStepsInput.text, out int steps)) LevelsManager.instance.SaveCurMeshState(level, steps);
        else Log.Warning("Level and steps are whole numbers");
    }

    /// <summary>
    /// RopeEntry listens for this code and answers it by closing the whole game.
    /// </summary>
    public void OnBackBtnClick() => EventMessager.SendEvent((int)Code.GAME_CLOSE, null);
    public void OnRestBtnClick() => EventMessager.SendEvent((int)Code.STAGE_RESET, null);
}
