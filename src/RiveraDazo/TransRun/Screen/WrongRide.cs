namespace TransRun;

/// <summary>The button of a ride that is nothing for this road turns grey and shakes its head.</summary>
public class WrongRide : Component
{
    const float Turn = 9, Pace = 18;

    static readonly Color Faded = new(0.55f, 0.55f, 0.6f);

    /// <summary>The pictures on the buttons, in their order.</summary>
    public Image[] signs = [];

    public override void Update()
    {
        PlayerControl player = WorldManager.Instance.Player;
        for (int i = 0; i < signs.Length; i++)
        {
            bool isWrong = player != null && player.IsOutOfPlace && (int)player.CurPlayerType == i + 1;
            signs[i].color = isWrong ? Faded : Color.white;
            signs[i].transform.localRotation = Rotation.Euler(0, 0, isWrong ? MathF.Sin(Clock.unscaledTime * Pace) * Turn : 0);
        }
    }
}
