namespace AttackHole;

/// <summary>Over the giant: the stars that beating him now would earn. One that is about to go trembles; once he is beaten they stay.</summary>
public class StarsLeft : Component
{
    public List<Image> stars = new();

    /// <summary>Of a star's time: in the last part it trembles, so many degrees to each side.</summary>
    const float Last = 0.35f, Tremble = 14;

    public override void Update()
    {
        Monster monster = GameManager.Getinstance.monster;
        float left = monster.bossdead ? AttackHoleEnter.Instance.stars : monster.starsLeft;
        int whole = (int)MathF.Ceiling(left);
        for (int i = 0; i < stars.Count; i++)
        {
            stars[i].fillAmount = i < whole ? 1 : 0;
            bool isGoing = i > 0 && i == whole - 1 && left - i < Last && !monster.bossdead;
            stars[i].transform.parent.localRotation = Rotation.Euler(0, 0, isGoing ? Tremble * MathF.Sin(Clock.time * 30) : 0);
        }
    }
}
