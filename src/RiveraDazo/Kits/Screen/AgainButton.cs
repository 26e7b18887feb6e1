using Ostrel.Script;

namespace RiveraDazo.Kits;

/// <summary>A touch on the button beside it begins the open game's level anew.</summary>
public class AgainButton : Component
{
    Tween pulse;
    Vector3 size;
    Color color;

    /// <summary>Neither beginning anew nor giving up means anything any more.</summary>
    public static bool isOver => MiniGames.isDecided || MiniGames.isWon;

    public override void Start()
    {
        (size, color) = (transform.localScale, GetComponent<Image>().color);
        GetComponent<Button>().onClick.AddListener(BeginAnew);
    }

    public override void Update()
    {
        // Nobody sees it while it does nothing.
        GetComponent<CanvasGroup>().alpha = isOver ? 0 : 1;
        if (pulse is not { isPlaying: false }) return;
        // A level that begins anew may have ended it halfway.
        pulse = null;
        (transform.localScale, GetComponent<Image>().color) = (size, color);
    }

    /// <summary>Not once the client knows the result: its card would come over a level that has just begun, and nobody would hear how that one ends. What is won while the game still shows it stays won, too.</summary>
    public static void BeginAnew()
    {
        if (!isOver) MiniGames.Reset(MiniGames.current);
    }

    /// <summary>Points to it, where the level cannot be won any more but has not ended yet.</summary>
    public static void Remind()
    {
        foreach (AgainButton button in FindObjects<AgainButton>())
        {
            if (button.pulse?.isPlaying == true) continue;
            button.pulse = button.transform.PunchScale(Vector3.one * 0.35f, 1, 3).Loop(3);
            button.GetComponent<Image>().color = Palette.Get("yellow");
        }
    }
}
