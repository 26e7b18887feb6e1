/*
 * Turns a press on the button or on the key A into one flag, which Update copies to the player's
 * fighter in each frame. Pointer, key and the end of the match all go through Hold, so the latest
 * of them decides.
 */
namespace ZorarEve;

/// <summary>Held, the player dives where his own colour lies. The key A does the same, beside a mouse that steers.</summary>
public class CharacterHideBtn : Component
{
    [NotStored] public bool CharacterSwimBtnIsDown;

    static PlayerMoveControllerPanel controls => UIManager.Instance.playerMoveControllerPanel;

    public override void Start()
    {
        GameManager.Instance.OnGameOver += _ => Hold(false);
        GameManager.Instance.onGameTimeOver += () => Hold(false);
    }

    public override void OnPointerDown(PointerEvent e) => Hold(true);
    public override void OnPointerUp(PointerEvent e) => Hold(false);

    void Hold(bool down)
    {
        CharacterSwimBtnIsDown = down;
        if (controls.arrowDiveActive) controls.TempSetArrowDive(!down);
    }

    public override void Update()
    {
        if (Input.GetKeyDown(Key.A)) Hold(true);
        if (Input.GetKeyUp(Key.A)) Hold(false);
        GameManager.Instance.player.characterSwimmingBtnDown = CharacterSwimBtnIsDown;
        // Repeated while held, because the arrow may become active only after the press that Hold
        // answered.
        if (CharacterSwimBtnIsDown && controls.arrowDiveActive) controls.TempSetArrowDive(false);
    }
}
