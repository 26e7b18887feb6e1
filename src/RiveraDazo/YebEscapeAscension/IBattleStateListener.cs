namespace YebEscapeAscension;

/// <summary>Any component below the world manager that wants to know how the attempt goes.</summary>
public interface IBattleStateListener
{
    /// <param name="t">Seconds until all must be back at their start.</param>
    void OnResetBattle(float t);

    void OnStartDraw();

    /// <summary>The path is drawn, and the handle sets out.</summary>
    void OnStartRun();

    void OnBattleResult(bool isWin);
}
