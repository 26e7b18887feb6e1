namespace FallingUnblock;

public partial class PlayingController
{
    /// <summary>How near the target is.</summary>
    public Image process;

    /// <summary>The second one shows the target, not the best score.</summary>
    public Label level, bestScoreText, currentScoreText;

    public int highScore, currentScore;

    /// <summary>Of this turn; it counts when the turn ends well.</summary>
    public int score;

    /// <summary>Rows broken in this turn.</summary>
    public int comboBlockLine;

    public void SetStateGame(GameState state)
    {
        currentGameState = state;
        if (state == GameState.WATING) score = 0;
        if (state != GameState.PLAY) return;
        if (comboBlockLine > 0 && score > 0)
        {
            ComboTextEffect.instance.ShowScore(score);
            UpdateScore(score);
        }
        comboBlockLine = 0;
        TakeEarlyTouch();
    }

    public void UpdateScore(int points)
    {
        currentScore += points;
        DataInGame.CurrentScore = currentScore;
        if (currentScore > highScore) DataInGame.BestScore = highScore = currentScore;
        ShowScores();
        int goal = row.m_winPoint;
        process.fillAmount = Shown((float)currentScore / goal);
        (FallingUnblockEnter.Instance.reached, FallingUnblockEnter.Instance.goal) = (Math.Min(currentScore, goal), goal);
        if (currentScore >= goal) GameController.instance.GameWin();
    }

    /// <summary>A small beginning is shown larger, or nobody would see it.</summary>
    public static float Shown(float share) => share <= 0.1f ? share * 1.5f : share;

    void ShowScores()
    {
        bestScoreText.text = row.m_winPoint.ToString();
        currentScoreText.text = currentScore.ToString();
    }
}
