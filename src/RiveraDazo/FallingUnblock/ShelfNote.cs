namespace FallingUnblock;

/// <summary>Says in a few words what is new on the shelves.</summary>
public class ShelfNote : Component
{
    const float Shown = 5;

    // Kept: who has read it in one level need not read it in the next.
    static readonly HashSet<string> told = new();

    public GameObject plate;
    public Label text;

    public override void Update()
    {
        PlayingController board = PlayingController.instance;
        BlockController blocks = BlockController.instance;
        if (board.currentGameState != GameState.PLAY || blocks.tutorial) return;
        FallingUnblockEnter game = FallingUnblockEnter.Instance;
        // That cannot wait until another note has been read.
        if (board.HasObjLimitHeight(ShelfDog.Hears)) Tell(game.dogNote);
        else if (plate.activeSelf) return;
        else if (blocks.blocksInBoard.Exists(block => block.BlockSpecial && block.transform.position.y >= 0)) Tell(game.rainbowNote);
        else Tell(game.pushNote);
    }

    void Tell(string note)
    {
        if (!told.Add(note)) return;
        text.text = note;
        plate.SetActive(true);
        CancelCalls();
        CallLater(nameof(Hide), Shown);
    }

    public void Hide() => plate.SetActive(false);
}
