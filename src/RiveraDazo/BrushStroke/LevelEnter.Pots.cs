namespace BrushStrokeEnter;

/// <summary>The pots below the board: the left one takes a slide back, the right one knows how to go on, and the jar between them fills with the board.</summary>
public partial class LevelEnter
{
    const int UndoPot = 0, Jar = 1, HintPot = 2;

    /// <summary>The paint of each slide in the jar, the last on top.</summary>
    readonly Stack<Image> layers = new();

    /// <summary>What lies in the jar, and the picture that is copied for it.</summary>
    Rectangle paintRoom;
    Image layerTemplate;

    /// <summary>Cells to paint at the start.</summary>
    int allCells;

    void PreparePots()
    {
        pots = transform.Find("Canvas/pots");
        paintRoom = (Rectangle)pots.GetChild(Jar).Find("paint");
        layerTemplate = paintRoom.Find("layer").GetComponent<Image>();
        for (int i = 0; i < pots.childCount; i++)
        {
            // A swipe may begin on a pot, too.
            EventTriggerListener touched = ListenToSwipes(pots.GetChild(i).gameObject);
            int pot = i;
            touched.onClickPointer = (_, e) => { if (!e.dragging && !IsWin) Use(pot); };
        }
    }

    void Use(int pot)
    {
        if (pot == HintPot) ShowWayOn();
        else if (pot == UndoPot && mStackNode.Count > 0) Move(Opposite(mStackNode.Peek().GetDir()));
        else Play("cannotmove");
        // Last: until then it may beat, and it would keep that size.
        Hop(pots.GetChild(pot));
    }

    /// <summary>A pot of paint, which likes to be used.</summary>
    static void Hop(Transform pot)
    {
        Tweens.Stop(pot, jumpToEnd: true);
        pot.PunchScale(new Vector3(-0.12f, 0.22f, 0), 0.5f, 3);
    }

    /// <summary>Drops of a slide's paint fly into the jar, which gets as much fuller as the board.</summary>
    void Pour(Color paint, int cells)
    {
        const int Drops = 6;
        const float Seconds = 0.45f, Between = 0.03f;
        Image layer = Copy(layerTemplate, paintRoom);
        layer.color = paint;
        float height = paintRoom.rect.height / allCells;
        layer.rectangle.anchoredPosition = new Vector2(0, height * (maps.Count(cell => cell == iPlayerCell) - 1 - cells));
        layer.gameObject.SetActive(true);
        layers.Push(layer);
        Fill(layer, height * cells, Seconds);
        for (int i = 0; i < Drops; i++)
        {
            Image drop = Drop(paint, Chance.Range(0.5f, 1));
            // Above the pots, and begun where the brush stands.
            drop.transform.SetParent(pots.parent, true);
            Vector3 from = drop.transform.localPosition, to = pots.localPosition + pots.GetChild(Jar).localPosition + new Vector3(Chance.Range(-40f, 40f), 180, 0);
            Tweens.To(() => 0f, way => drop.transform.localPosition = Vector3.Lerp(from, to, way) + 160 * MathF.Sin(way * MathF.PI) * Vector3.up, 1, Seconds)
                .Delay(i * Between).TiedTo(drop.gameObject).OnEnd(() => Destroy(drop.gameObject));
        }
    }

    /// <summary>The last slide's paint leaves the jar.</summary>
    void PourBack()
    {
        Image layer = layers.Pop();
        Tweens.Stop(layer.gameObject);
        Fill(layer, 0, 0.2f).OnEnd(() => Destroy(layer.gameObject));
    }

    static Tween Fill(Image layer, float height, float seconds)
    {
        Rectangle place = layer.rectangle;
        return Tweens.To(() => place.sizeDelta, s => place.sizeDelta = s, new Vector2(place.sizeDelta.x, height), seconds).TiedTo(layer.gameObject);
    }

    void EmptyJar()
    {
        foreach (Image layer in layers) Destroy(layer.gameObject);
        layers.Clear();
    }

    Image Drop(Color paint, float size)
    {
        Image one = Copy(blot, board);
        one.color = paint;
        one.rectangle.anchoredPosition = mPlayer.anchoredPosition;
        one.rectangle.localScale = Vector3.one * size;
        one.gameObject.SetActive(true);
        return one;
    }

    static Color Paint(int slide) => Palette.Get(paints[slide % paints.Length]);

    /// <summary>The colours run along the whole stroke, and round again.</summary>
    void Flow()
    {
        const float Seconds = 1.6f, Rounds = 8;
        BrushNode[] slides = [.. mStackNode.Reverse()];
        Image[] filled = [.. layers.Reverse()];
        Tweens.To(() => 0f, way =>
        {
            int whole = (int)way;
            for (int i = 0; i < slides.Length; i++)
            {
                // Backwards through the paints: each slide gets the colour of the one before it.
                int now = i + (int)Rounds * paints.Length - whole;
                slides[i].color = filled[i].color = Color.Lerp(Paint(now), Paint(now - 1), way - whole);
            }
        }, Rounds, Seconds).Ease(Ease.Linear).TiedTo(gameObject);
    }

    /// <summary>The jar runs over, all colours fly from the brush, and it jumps for joy.</summary>
    void Cheer()
    {
        const int Blots = 40, Fountain = 30;
        const float Seconds = 1.3f;
        mPlayer.PunchScale(Vector3.one * 0.6f, 0.9f);
        foreach (Transform pot in pots) Hop(pot);
        Flow();
        for (int i = 0; i < Blots; i++)
        {
            Image one = Drop(Paint(i), Chance.Range(0.4f, 1.3f));
            Rectangle place = one.rectangle;
            Vector2 way = Rotation.Euler(0, 0, 360f * i / Blots) * Vector3.up * Chance.Range(200f, 620f);
            Tweens.To(() => place.anchoredPosition, at => place.anchoredPosition = at, place.anchoredPosition + way, Seconds).TiedTo(one.gameObject);
            place.TweenScale(0, 0.5f).Delay(Seconds - 0.5f).OnEnd(() => Destroy(one.gameObject));
        }
        Vector3 mouth = pots.localPosition + pots.GetChild(Jar).localPosition + new Vector3(0, 190, 0);
        for (int i = 0; i < Fountain; i++)
        {
            Image one = Drop(Paint(i), Chance.Range(0.6f, 1.4f));
            one.transform.SetParent(pots.parent, true);
            one.transform.localPosition = mouth;
            (float side, float up) = (Chance.Range(-330f, 330f), Chance.Range(350f, 800f));
            Tweens.To(() => 0f, way => one.transform.localPosition = mouth + new Vector3(side * way, up * 4 * way * (1 - way) - 300 * way * way, 0), 1, 1.1f)
                .Ease(Ease.Linear).Delay(i * 0.02f).TiedTo(one.gameObject).OnEnd(() => Destroy(one.gameObject));
        }
    }
}
