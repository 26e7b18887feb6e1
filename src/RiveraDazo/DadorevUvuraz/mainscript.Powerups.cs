/*
 * Pops bubbles in a circle, a column or a row, and arms or swaps the bubble about to be shot. The
 * public methods for popping start tasks that work over several frames, and the callback comes
 * after the last pop, though effects may still be showing. Fire and the dry line hand their
 * bubbles to DestroyCor, which resets bounceCounter and keeps destroyingBalls; leaf and water go
 * cell by cell and call destroy themselves. A power given by SetPower makes ChangeBoost refuse the
 * swap.
 */
using System.Collections;

namespace DadorevUvurazEnter;

partial class mainscript
{
    public GameObject fireEffect, waterEffect, LeafEffect;

    public void DestroyAround(Ball ball, int radius, Action callback) => StartTask(DestroyAroundCor(ball, radius, callback));

    IEnumerator DestroyAroundCor(Ball ball, int radius, Action callback)
    {
        // Kept as a value, since the ball may be gone before the second round of fires measures
        // from it.
        Vector3 middle = ball.transform.position;
        List<Ball> around = creatorBall.GetSquaresAround(ball.square, radius).Select(cell => cell.Busy).Where(b => b != null).Distinct().ToList();
        if (!ball.Destroyed && !around.Contains(ball)) around.Add(ball);
        // Ice that the fire has opened is to be seen again.
        Ball[] staying = around.Where(b => b.stays).ToArray();
        sounds.PlaySound(sounds.pops);
        // Runs beside the loop below: this task pops one bubble per physics step, so some may be
        // gone before their fire is due.
        destroyBallsArray(around, 0.001f, false, callback);
        var fires = new List<GameObject>();
        foreach (bool isNear in new[] { true, false })
        {
            foreach (Ball burnt in around)
            {
                // The comparison with 0.9 comes first, then the one with isNear: at distance 0.8 a
                // bubble burns in the first round only, at 1.2 in the second only.
                if (burnt == null || Vector2.Distance(burnt.transform.position, middle) <= 0.9f != isNear) continue;
                fires.Add(Effect(fireEffect, burnt.transform.position));
                if (!staying.Contains(burnt)) burnt.Hide();
            }
            yield return isNear ? null : Wait.Seconds(0.0001f);
        }
        yield return Wait.Seconds(0.1f);
        // What burns goes out by itself.
        fires.ForEach(fire => Destroy(fire, 0.8f));
    }

    GameObject Effect(GameObject template, Vector3 place) => Copy(template, place, Rotation.identity, transform);

    public void GrowEffectPub(Ball ball, Action callback) => StartTask(GrowEffect(ball, callback));

    IEnumerator GrowEffect(Ball ball, Action callback)
    {
        sounds.PlaySound(sounds.leaf);
        ball.Hide();
        // Without a target the ball's own row is left out: from row 9 the corners are rows 8 and
        // 2, with a target 9 and 3.
        int bottom = ball.target == Vector3.zero ? ball.square.row - 1 : ball.square.row;
        Square first = creatorBall.GetSquare(bottom, ball.square.col), last = creatorBall.GetSquare(bottom - 6, ball.square.col);
        foreach (Square cell in creatorBall.GetSquares(first, last, true))
        {
            Destroy(Effect(LeafEffect, cell.transform.position), 0.9f);
            if (cell.Busy != null) cell.Busy.destroy(true);
            yield return Wait.Seconds(0.05f);
        }
        // The column may have held the ball itself, which is then already gone.
        if (ball != null) ball.destroy(true);
        callback?.Invoke();
    }

    public Ball[] GetLine(Ball ball)
    {
        Vector2 middle = ball.transform.position;
        // Distinct keeps a bubble that both rays meet from being listed twice.
        return new[] { Vector2.left, Vector2.right }
            .SelectMany(way => Physics2D.RaycastAll(middle, way, 10, Layers.Mask(Layers.Bubbles)))
            .Select(hit => hit.gameObject.GetComponent<Ball>()).Distinct().ToArray();
    }

    public void DestroyLine(Ball ball, bool water, Action callback)
    {
        if (water)
        {
            Square own = ball.square;
            StartTask(WaterEffectCor(ball.transform.position, creatorBall.GetSquares(creatorBall.GetSquare(own.row, own.col - 10), creatorBall.GetSquare(own.row, own.col + 10), true), callback));
            return;
        }
        Ball[] line = GetLine(ball);
        if (line.Length == 0) return;
        // The setter also plays the combo sound; going from 0 to 1 plays the first.
        ComboCount++;
        StartTask(DestroyCor(line.ToList(), false, callback));
    }

    IEnumerator WaterEffectCor(Vector3 middle, List<Square> cells, Action callback)
    {
        var waves = new List<GameObject>();
        // Nearest first, so the wave runs outwards to both sides from where the ball was.
        foreach (Square cell in cells.OrderBy(cell => Vector2.Distance(cell.transform.position, middle)))
        {
            Ball washed = cell.Busy;
            waves.Add(Effect(waterEffect, cell.transform.position));
            sounds.PlayLimitSound(sounds.wave);
            if (washed != null)
            {
                washed.Hide();
                washed.destroy(true, [Powerups.WATER]);
            }
            yield return Wait.Seconds(0.01f);
        }
        waves.ForEach(wave => Destroy(wave, 0.8f));
        callback?.Invoke();
        yield return Wait.Seconds(0.02f);
    }

    /// <summary>Charges the bubble in the catapult.</summary>
    public void SetPower(Powerups p)
    {
        lauchingBall.powerUp = p;
        lauchingBall.SetKind(LevelEditorBase.THIS.items.Find(kind => kind.itemType == ItemTypes.Extra && kind.powerUp == p));
    }

    /// <summary>The bubble in the catapult and the waiting one change places.</summary>
    public void ChangeBoost()
    {
        Ball shot = boxCatapult.Busy, next = boxSecond.Busy;
        // A launched or charged bubble keeps its place, and so does a pair while waitForAnim is
        // set.
        if (status != GameState.Playing || Square.waitForAnim || shot == null || next == null || shot.launched || shot.powerUp != Powerups.NONE) return;
        if (boxCatapult.aim_boost_effect != null) boxCatapult.aim_boost_effect.SetActive(false);
        sounds.PlaySound(sounds.swish[0]);
        // Set before the bounces start, so that a second call cannot swap bubbles still on their
        // way.
        Square.waitForAnim = true;
        (shot.picture.sortingOrder, next.picture.sortingOrder) = (next.picture.sortingOrder, shot.picture.sortingOrder);
        shot.GetComponent<bouncer>().bounceToCatapult(boxSecond.transform.position);
        next.GetComponent<bouncer>().bounceToCatapult(boxCatapult.transform.position);
        (boxCatapult.Busy, boxSecond.Busy) = (next, shot);
    }
}
