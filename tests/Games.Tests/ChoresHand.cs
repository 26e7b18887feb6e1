using Chores;

namespace Games.Tests;

/// <summary>Washes as people do: from above, with the tool that is needed, off when somebody has to sneeze, and a little beside where it aims.</summary>
sealed class ChoresHand(Action step, Random random, Action<string> write = null)
{
    /// <summary>Screen widths a second, and how far it misses, in screen widths.</summary>
    const float Speed = 1.25f, Miss = 0.03f;
    const int Rows = 22, Columns = 14;

    Vector2 place;
    bool isDown;
    int frame;

    static Level level => FindObject<Level>();
    static LevelView view => FindObject<LevelView>();
    static Vector2 On(Vector3 point) => level.levelCamera.WorldToScreenPoint(point);

    void Tick()
    {
        step();
        frame++;
    }

    void Do(InputEvent.Kind kind, Vector2 at, string word)
    {
        Input.Inject(new InputEvent(kind, at));
        place = at;
        isDown = kind != InputEvent.Kind.Release;
        float scale = 540f / Screen.width;
        write?.Invoke(FormattableString.Invariant($"{frame + 1} {word}") + (word == "lift" ? "" : FormattableString.Invariant($" {at.x * scale:0} {960 - at.y * scale:0}")));
        Tick();
    }

    void Press(Vector2 at) => Do(InputEvent.Kind.Press, at, "touch");

    void Lift()
    {
        if (isDown) Do(InputEvent.Kind.Release, place, "lift");
    }

    void Wait(float seconds)
    {
        for (int i = 0; i < seconds * 60; i++) Tick();
    }

    void Glide(Vector2 to, Func<bool> isDisturbed)
    {
        to += new Vector2(random.NextSingle() - 0.5f, random.NextSingle() - 0.5f) * (2 * Miss * Screen.width);
        while (Vector2.Distance(place, to) > 1 && !isDisturbed()) Do(InputEvent.Kind.Move, Vector2.MoveTowards(place, to, Speed * Screen.width / 60), "drag");
    }

    /// <summary>The next dirt, row by row from above.</summary>
    Vector2? Dirt()
    {
        Transform thing = level.steps[level.CurStepIndex].transform;
        var picture = (Picture)thing.GetComponentInChildren<DirtyRenderComponent>().GetComponent<MeshRenderer>().sharedMaterial.mainTexture;
        Vector2 low = On(thing.position + new Vector3(-1, -1, 0)), high = On(thing.position + new Vector3(1, 1, 0));
        for (int y = Rows - 1; y >= 0; y--)
        {
            var found = new List<Vector2>();
            for (int x = 0; x < Columns; x++)
            {
                var at = new Vector2(low.x + (high.x - low.x) * (x + 0.5f) / Columns, low.y + (high.y - low.y) * (y + 0.5f) / Rows);
                if (!Physics.Raycast(level.levelCamera.ScreenPointToRay(at), out RayHit hit, 99, 1 << LayerDefine.LAYER_DIRTY)) continue;
                Color pixel = picture.GetPixel((int)(hit.textureCoord.x * picture.width), (int)(hit.textureCoord.y * picture.height));
                if (pixel.a > 0.5f && Fits(pixel)) found.Add(at);
            }
            // To the far end of the row, as one sweep.
            if (found.Count > 0) return Vector2.Distance(found[0], place) > Vector2.Distance(found[^1], place) ? found[0] : found[^1];
        }
        return null;
    }

    static bool Fits(Color pixel)
    {
        var dirt = level.steps[level.CurStepIndex].GetComponentInChildren<DirtyRenderComponent>();
        return dirt.sootTool == null || (dirt.sootTool == level.cleanToolObject) == pixel.b > pixel.r;
    }

    static bool isAboutToSneeze => FindObjects<Sneezing>().Any(s => s.isAboutTo);
    static Vector3? Landing() => FindObjects<MudThrower>().Where(m => m.mark.activeSelf).Select(m => (Vector3?)m.mark.transform.position).FirstOrDefault();

    /// <returns>Seconds until all is clean; null when that takes too long.</returns>
    public float? Play(float most = 150, bool isCareful = true)
    {
        while (GameManager.Instance.State != GameState.End)
        {
            if (frame > most * 60) return null;
            if (view.nextBtn.gameObject.activeInHierarchy)
            {
                Lift();
                Wait(0.5f);
                Press(FindObject<GameManager>().uiCamera.WorldToScreenPoint(view.nextBtn.transform.position));
                Lift();
                Wait(1);
            }
            else if (level.WantedTool() is var tool && tool != null)
            {
                Lift();
                Wait(0.4f);
                Press(On(ToolRack.Middle(tool)));
            }
            else if (isCareful && isAboutToSneeze)
            {
                Lift();
                Wait(0.6f);
            }
            else
            {
                Vector3? mud = isCareful ? Landing() : null;
                Vector2 to = mud is { } there ? On(there) : Dirt() ?? On(level.steps[level.CurStepIndex].transform.position);
                if (!isDown) Press(to);
                bool wasFlying = mud is not null;
                Glide(to, () => view.nextBtn.gameObject.activeInHierarchy || (isCareful && (isAboutToSneeze || Landing() is not null != wasFlying)) || GameManager.Instance.State == GameState.End);
                Tick();
            }
        }
        float seconds = frame / 60f;
        Lift();
        return seconds;
    }
}
