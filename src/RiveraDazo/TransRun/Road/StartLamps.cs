/*
 * Asks for the game state each frame, so exactly one lamp is lit: red in Ready, green otherwise.
 */
using static TransRun.GameDefine;

namespace TransRun;

/// <summary>Red until the race begins.</summary>
public class StartLamps : Component
{
    public GameObject red, green;

    public override void Update()
    {
        bool isReady = WorldManager.Instance.CurGameState == EGameState.Ready;
        red.SetActive(isReady);
        green.SetActive(!isReady);
    }
}
