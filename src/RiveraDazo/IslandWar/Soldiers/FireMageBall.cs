/*
 * Shapes a splash shot's flight as an even arc, 3.75 units high over level ground.
 */
namespace IslandVaz;

public class FireMageBall : SplashBall
{
    const float Rise = 5;

    protected override (CurveWalker.Point start, CurveWalker.Point end) Arc(Vector3 startPos, Vector3 targetPos) =>
        (new(startPos, Vector3.up * Rise), new(targetPos, Vector3.down * Rise));
}
