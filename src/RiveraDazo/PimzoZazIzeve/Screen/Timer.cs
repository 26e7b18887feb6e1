namespace ZAZIzeves.Scripts.GameGUI;

/// <summary>Shows how long the next life takes.</summary>
public class Timer : Component
{
    public Label textDest;

    public override void Update()
    {
        int rest = (int)GameManager.Instance.RestLifeTimer;
        textDest.text = $"{rest / 3600:00}:{rest / 60 % 60:00}:{rest % 60:00}";
    }
}
