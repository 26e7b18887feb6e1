namespace YebEscapeAscension;

/// <summary>The hint is out of the way while the player draws, and until he may draw again.</summary>
public class Guide : Component, IBattleStateListener
{
    public GameObject shown;

    bool isDrawing;

    public override void Update() => shown.SetActive(isDrawing && !Input.GetMouseButton(0));

    public void OnStartDraw() => isDrawing = true;
    public void OnStartRun() => isDrawing = false;
    public void OnBattleResult(bool isWin) { }
    public void OnResetBattle(float t) { }
}
