/*
 * Plays a level of the washing game with one finger, from screen places alone. `Play` decides
 * round by round, in this order: press the next button, fetch the tool that is wanted, rest before
 * a sneeze, or else rub towards landing mud or the next dirt. `isDown` remembers the finger
 * between rounds, so that presses and lifts stay in pairs.
 */
using Chores;

namespace Games.Tests;

/// <summary>Washes as people do: from above, with the tool that is needed, off when somebody has to sneeze, and a little beside where it aims.</summary>
sealed class ChoresHand(HeadlessHost host, Random random)
{
    /// <summary>Screen widths a second, and how far it misses, in screen widths.</summary>
    const float Speed = 1.25f, Miss = 0.03f;
    /// <summary>
    /// Dirt is looked for at 22 * 14 = 308 points and not at each pixel.
    /// </summary>
    const int Rows = 22, Columns = 14;

    readonly Hand hand = new(host);
    /// <summary>
    /// Taken when the hand is made, so the time limit and the result count from there and not from
    /// the call of `Play`.
    /// </summary>
    readonly int start = Clock.frameCount;
    bool isDown;

    int frames => Clock.frameCount - start;

    static Level level => FindObject<Level>();
    static LevelView view => FindObject<LevelView>();
    static Vector2 On(Vector3 point) => level.levelCamera.WorldToScreenPoint(point);

    void Press(Vector2 at)
    {
        isDown = true;
        hand.Press(at, after: 1);
    }

    void Lift()
    {
        if (isDown) hand.Lift(after: 1);
        isDown = false;
    }

    void Glide(Vector2 to, Func<bool> isDisturbed)
    {
        // On a screen 1080 wide the aim is off by up to 32 pixels each way, and the finger goes
        // 22.5 pixels per move. It asks about disturbances before each move.
        to += new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * (2 * Miss * Screen.width);
        while (Vector2.Distance(hand.place, to) > 1 && !isDisturbed()) hand.Move(Vector2.MoveTowards(hand.place, to, Speed * Screen.width / 60), after: 1);
    }

    /// <summary>The next dirt, row by row from above.</summary>
    Vector2? Dirt()
    {
        Transform thing = level.steps[level.CurStepIndex].transform;
        var picture = (Picture)thing.GetComponentInChildren<DirtyRenderComponent>().GetComponent<MeshRenderer>().sharedMaterial.mainTexture;
        Vector2 low = On(thing.position + new Vector3(-1, -1, 0)), high = On(thing.position + new Vector3(1, 1, 0));
        // Screen y grows upwards, so the last row is the top one.
        for (int y = Rows - 1; y >= 0; y--)
        {
            var found = new List<Vector2>();
            for (int x = 0; x < Columns; x++)
            {
                var at = new Vector2(low.x + (high.x - low.x) * (x + 0.5f) / Columns, low.y + (high.y - low.y) * (y + 0.5f) / Rows);
                // A point that meets nothing on the dirt layer lies beside the thing and is
                // skipped.
                if (!Physics.Raycast(level.levelCamera.ScreenPointToRay(at), out RayHit hit, 99, 1 << LayerDefine.LAYER_DIRTY)) continue;
                Color pixel = picture.GetPixel((int)(hit.textureCoord.x * picture.width), (int)(hit.textureCoord.y * picture.height));
                if (pixel.a > 0.5f && Fits(pixel)) found.Add(at);
            }
            // To the far end of the row, as one sweep.
            if (found.Count > 0) return Vector2.Distance(found[0], hand.place) > Vector2.Distance(found[^1], hand.place) ? found[0] : found[^1];
        }
        return null;
    }

    static bool Fits(Color pixel)
    {
        var dirt = level.steps[level.CurStepIndex].GetComponentInChildren<DirtyRenderComponent>();
        // Without a soot tool, any dirt fits. Otherwise bluish pixels (b above r) fit the soot
        // tool and the others fit the rest: with the sponge in hand, a pixel of b 0.3 and r 0.2 is
        // passed over.
        return dirt.sootTool == null || (dirt.sootTool == level.cleanToolObject) == pixel.b > pixel.r;
    }

    static bool isAboutToSneeze => FindObjects<Sneezing>().Any(s => s.isAboutTo);
    /// <summary>
    /// The cast to a nullable makes "no mark" come out as null; a plain vector would give the
    /// origin, which looks like a place.
    /// </summary>
    static Vector3? Landing() => FindObjects<MudThrower>().Where(m => m.mark.activeSelf).Select(m => (Vector3?)m.mark.transform.position).FirstOrDefault();

    /// <returns>Seconds until all is clean; null when that takes too long.</returns>
    public float? Play(float most = 150, bool isCareful = true)
    {
        while (GameManager.Instance.State != GameState.End)
        {
            if (frames > most * 60) return null;
            if (view.nextBtn.gameObject.activeInHierarchy)
            {
                Lift();
                host.StepSeconds(0.5f);
                Press(FindObject<GameManager>().uiCamera.WorldToScreenPoint(view.nextBtn.transform.position));
                Lift();
                host.StepSeconds(1);
            }
            else if (level.WantedTool() is var tool && tool != null)
            {
                Lift();
                host.StepSeconds(0.4f);
                // The finger stays down, so the next round glides on from the rack without a new
                // press.
                Press(On(ToolRack.Middle(tool)));
            }
            else if (isCareful && isAboutToSneeze)
            {
                Lift();
                host.StepSeconds(0.6f);
            }
            else
            {
                Vector3? mud = isCareful ? Landing() : null;
                Vector2 to = mud is { } there ? On(there) : Dirt() ?? On(level.steps[level.CurStepIndex].transform.position);
                if (!isDown) Press(to);
                // Kept so that the glide breaks off both when a mark appears and when the one it
                // follows is gone.
                bool wasFlying = mud is not null;
                Glide(to, () => view.nextBtn.gameObject.activeInHierarchy || (isCareful && (isAboutToSneeze || Landing() is not null != wasFlying)) || GameManager.Instance.State == GameState.End);
                // Lets a frame pass even if the glide ended at once; the time limit counts frames
                // and would otherwise stand still.
                host.Step();
            }
        }
        // Read before the lift, which would add to the time.
        float seconds = frames / 60f;
        Lift();
        return seconds;
    }
}
