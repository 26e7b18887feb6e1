using vusk;

namespace RiveraDazo.LasterOverload;

/// <summary>What the nodes of a running game are told.</summary>
public struct GameData
{
    public LinkeFactory linkerFactory;
    public GAME_STATE state;

    /// <summary>The level's number, from 1.</summary>
    public int levelIndex;

    /// <summary>Seconds of this frame, and since the start or the last reset.</summary>
    public float deltaTime, time;

    /// <summary>Of the board that is played, of its copy for the help, and of the solution.</summary>
    public Camera gameCamera, initGameCamera, tipCamera;
    public GameUI ui;

    /// <summary>Tapped in this frame, or none.</summary>
    public BaseNode selectNode;

    /// <summary>The beams of this frame.</summary>
    public List<Link> linkers;

    /// <summary>Every battery gets a full beam, so taps do not count.</summary>
    public bool wait;

    /// <summary>The level is solved.</summary>
    public bool pass;

    /// <summary>The end is to be shown.</summary>
    public bool ending;

    public readonly bool IsPlaying => LasterOverloadEnter.Enter.state == GAME_STATE.PLAYING && !pass;

    /// <summary>Whether a node belongs to the board that is played.</summary>
    public readonly bool IsGameNode(BaseNode node)
    {
        Transform parent = node.transform.parent;
        return parent != null && parent.parent != null && parent.parent == gameCamera.transform.parent;
    }

    public void OnReset()
    {
        ui.GameReset();
        ending = wait = pass = false;
        LasterOverloadEnter.Enter.state = GAME_STATE.PLAYING;
        linkers.Clear();
        selectNode = null;
        time = 0;
    }
}
