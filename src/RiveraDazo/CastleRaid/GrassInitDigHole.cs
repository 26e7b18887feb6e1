/*
 * Collects the markers below it, switches them off, and gives the same positions and widths to
 * each layer from left to right; a layer skips holes beyond its reach.
 */
using System.Collections;

namespace CastleRaid;

/// <summary>Digs the holes that are open from the start, one layer of grass a frame.</summary>
public class GrassInitDigHole : Component
{
    public override void Start() => StartTask(Dig());

    IEnumerator Dig()
    {
        GrassHoleConfig[] holes = GetComponentsInChildren<GrassHoleConfig>();
        Vector2[] positions = Array.ConvertAll(holes, h => (Vector2)h.transform.position);
        // These are widths, which InitHoleData halves: 100 gives a circle of radius 50.
        int[] radii = Array.ConvertAll(holes, h => h.Radius);
        foreach (GrassHoleConfig hole in holes) hole.gameObject.SetActive(false);
        yield return Wait.FrameEnd;

        foreach (GrassEntity layer in GetComponentsInChildren<GrassEntity>().OrderBy(g => g.transform.position.x))
        {
            layer.InitHoleData(positions, radii);
            yield return Wait.FrameEnd;
        }
    }
}
