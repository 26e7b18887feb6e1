namespace AttackHole;

/// <summary>How much experience the hole's next level still takes.</summary>
public class ProgressBar : Component
{
    public Image _image;

    public override void Update()
    {
        GameManager game = GameManager.Getinstance;
        float level = game.playerMove.fPlayerLevel;
        _image.fillAmount = level > 0 ? game.getScore.fExp / (level * 10) : 0;
    }
}
