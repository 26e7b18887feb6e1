/*
 * Runs a frame in a fixed order: time and the help's scenes, the tap, the nodes' three passes, the
 * help, the drawn beams and the test for a win. DrawBeams uses up gameData.linkers by matching it
 * with the beams already on screen. CheckWin comes after the late pass, in which the batteries
 * change their charge, and the end can start in the same frame.
 */
using vusk;

namespace RiveraDazo.LasterOverload;

public partial class LasterOverloadGame
{
    delegate void NodeStep(BaseNode node, ref GameData gameData);

    List<LinkerRenderer> activeLinkers = new(), keptLinkers = new();
    readonly List<LinkerRenderer> fadeLinkers = new();

    void Each(NodeStep step)
    {
        // Destroyed nodes go first, so no step is called on one. The loop reads Count anew, so a
        // step may add a node.
        nodes.RemoveAll(static node => node == null);
        for (int i = 0; i < nodes.Count; i++) step(nodes[i], ref gameData);
    }

    public override void Update()
    {
        gameData.deltaTime = Clock.deltaTime;
        gameData.time += gameData.deltaTime;
        initScene.SetActive(gameData.time < TipTime);
        tipScene.SetActive(gameData.time >= TipTime);
        gameData.selectNode = Tapped();
        if (gameData.selectNode != null) gameData.selectNode.OnSelect(ref gameData);
        Each(static (BaseNode node, ref GameData data) => node.PreUpdateInternal(ref data));
        GameUI.UpdateUI(ref gameData);
        // A tap on a node that is still turning is not counted as a move.
        if (gameData.selectNode is RotationNode { Rotating: false } turned && gameData.IsPlaying)
        {
            turned.DoRotate(ref gameData);
            LasterOverloadEnter.Enter.moves++;
            turnTime = gameData.time;
        }
        // In every frame, not only at a reset: each new beam would be drawn twice for a moment.
        gameData.linkers.Clear();
        Each(static (BaseNode node, ref GameData data) => node.UpdateInternal(ref data));
        Each(static (BaseNode node, ref GameData data) => node.LateUpdateInternal(ref data));
        Help();
        DrawBeams();
        if (gameData.IsPlaying) CheckWin();
        // The task is kept in endHandle, so later frames do not start a second one.
        if (gameData.ending && LasterOverloadEnter.Enter.state == GAME_STATE.PLAYING) endHandle ??= StartTask(ShowEnd());
    }

    BaseNode Tapped()
    {
        if (gameData.wait || !Input.GetMouseButtonDown(0) || ui.IsTip) return null;
        Vector2 at = gameData.gameCamera.ScreenToWorldPoint(Input.mousePosition);
        Collider2D under = Physics2D.At(at);
        // A collider without a BaseNode gives null: no tap, and no ripple either.
        if (under != null) return under.GetComponent<BaseNode>();
        if (floor.bounds.Contains(at)) Ripple(at);
        return null;
    }

    void Ripple(Vector2 at)
    {
        ripple.transform.position = at;
        ripple.Play();
    }

    /// <summary>Beams that are still there keep their renderer, new ones get one, and those that are gone fade.</summary>
    void DrawBeams()
    {
        bool solved = gameData.pass || gameData.ending;
        keptLinkers.Clear();
        foreach (LinkerRenderer beam in activeLinkers)
        {
            // Once solved, nothing matches and the beams all move to fadeLinkers. The return below
            // keeps them from fading until a reset clears both flags.
            int same = solved ? -1 : Find(beam.CurLink);
            if (same < 0)
            {
                fadeLinkers.Add(beam);
                continue;
            }
            beam.CurLink = gameData.linkers[same];
            // Taken out once matched, so what is left in the list is just the new beams, and two
            // equal links need a renderer each.
            gameData.linkers.RemoveAt(same);
            keptLinkers.Add(beam);
        }
        (activeLinkers, keptLinkers) = (keptLinkers, activeLinkers);
        // The solved board stays lit.
        if (solved) return;
        foreach (Link link in gameData.linkers)
        {
            LinkerRenderer beam = linkerFactory.Get();
            beam.CurLink = link;
            activeLinkers.Add(beam);
        }
        // Backwards, because RemoveAt shifts the items behind it.
        for (int i = fadeLinkers.Count - 1; i >= 0; i--)
        {
            if (!fadeLinkers[i].UpdateFade(ref gameData)) continue;
            linkerFactory.Release(fadeLinkers[i]);
            fadeLinkers.RemoveAt(i);
        }
    }

    int Find(in Link link)
    {
        for (int i = 0; i < gameData.linkers.Count; i++)
            if (gameData.linkers[i] == link) return i;
        return -1;
    }

    void CheckWin()
    {
        bool charging = true, full = true;
        foreach (Battery battery in batteries)
        {
            if (battery == null || !gameData.IsGameNode(battery)) continue;
            charging &= battery.Charging;
            full &= battery.Pass;
        }
        // Decided anew each frame: taps are ignored for the 0.3 seconds an empty battery needs to
        // fill, and count again if a beam is lost meanwhile.
        gameData.wait = charging;
        if (full) gameData.pass = gameData.ending = true;
    }
}
