namespace AttackHole;

/// <summary>Over the giant: the stars that beating him now would earn. They run out while he walks.</summary>
public class StarsLeft : Component
{
    public List<Image> stars = new();

    public override void Update()
    {
        float left = GameManager.Getinstance.monster.starsLeft;
        for (int i = 0; i < stars.Count; i++) stars[i].fillAmount = Math.Clamp(left - i, 0, 1);
    }
}
