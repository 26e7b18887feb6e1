/*
 * Shows an endless board of tweens that needs no input after Start. Start builds two cards: the
 * upper one gets a lane from Runner for each entry of shown, the lower one gets pictures from
 * Place, and each picture is handed straight to a tween. Only ring and number are kept as
 * properties, so that other code can read how far the filling and the counting have come. Both are
 * null until Start has run.
 */
namespace Gallery;

/// <summary>Tweens side by side: the easings as a race, below them colours, fillings, sizes, turns and numbers.</summary>
public sealed class TweenBoard : Demo
{
    static readonly Ease[] shown =
    [
        Ease.Linear, Ease.SineInOut, Ease.QuadIn, Ease.QuadOut, Ease.CubicInOut, Ease.ExpoOut, Ease.CircInOut, Ease.BackIn, Ease.BackOut,
        Ease.ElasticOut, Ease.BounceOut,
    ];

    Sheet sheet;

    public Label number { get; private set; }
    public Image ring { get; private set; }

    public override void Start()
    {
        sheet = new Sheet();
        Sheet.Text(sheet.canvas, "Tweens 补间动画", 60, "ink", 0, 880, 980, 80).style = FontStyle.Bold;
        Image race = sheet.Card(sheet.canvas, 0, 270, 980, 1080);
        for (int i = 0; i < shown.Length; i++) Runner(race, shown[i], i);

        Image more = sheet.Card(sheet.canvas, 0, -600, 980, 580);
        Image star = Place(more, "star", "yellow", "Colour", 0);
        star.TweenColor(Palette.Get("pink"), 1.5f).Loop(-1, true);
        Place(more, "heart", "red", "Opacity", 1).TweenAlpha(0.1f, 1.5f).Loop(-1, true);
        // Shares slot 2 with the green ring placed next, so it stays visible as the track that the
        // green one fills.
        Place(more, "ring", "grey", "", 2);
        ring = Place(more, "ring", "green", "Filling", 2);
        (ring.type, ring.fillMethod, ring.fillOrigin, ring.fillAmount) = (Image.Type.Filled, Image.FillMethod.Radial360, 2, 0);
        ring.TweenFill(1, 1.5f).Ease(Ease.SineInOut).Loop(-1, true);
        // Added turns by 360 degrees from the present angle, so each repeat begins where the last
        // one ended and no backward run is needed.
        Place(more, "gear", "slate", "Turn", 3).transform.TweenLocalRotation(new Vector3(0, 0, -360), 3, Turning.Added).Ease(Ease.Linear).Loop(-1);
        Place(more, "coin", "white", "Punch", 4).transform.PunchScale(Vector3.one * 0.5f, 1.5f, 3).Loop(-1);
        Place(more, "gem", "white", "Shake", 5).transform.ShakePosition(new Vector3(22, 22, 0), 1.5f).Loop(-1);
        Image pill = Place(more, "panel", "sky", "Size", 6);
        pill.rectangle.TweenSize(new Vector2(60, 150), 1.5f).Ease(Ease.BackInOut).Loop(-1, true);
        Image bolt = Place(more, "bolt", "orange", "Sequence", 7);
        // One round lasts 0.4 + 0.4 + 0.3 + 0.4 = 1.5 seconds. The two joined half turns add up to
        // 360 degrees and the scale returns to 1, so the restart shows no jump.
        Tweens.Sequence()
            .Append(bolt.transform.TweenScale(1.4f, 0.4f).Ease(Ease.BackOut))
            .Join(bolt.transform.TweenLocalRotation(new Vector3(0, 0, 180), 0.4f, Turning.Added))
            .Wait(0.4f)
            .Append(bolt.transform.TweenScale(1, 0.3f))
            .Join(bolt.transform.TweenLocalRotation(new Vector3(0, 0, 180), 0.3f, Turning.Added))
            .Wait(0.4f).Loop(-1);
        number = Sheet.Text(more, "0", 64, "violet", 278, -110, 220, 90);
        number.style = FontStyle.Bold;
        number.TweenNumber(1000, 3);
        Sheet.Text(more, "Number", 30, "slate", 278, -225, 220, 40);
    }

    void Runner(Image race, Ease ease, int i)
    {
        // Lanes run from 480 down to -470 for the eleven easings, which just fits the card's
        // height of 1080.
        float y = 480 - i * 95;
        Sheet.Text(race, ease.ToString(), 32, "slate", -350, y, 220, 50, Alignment.MiddleLeft);
        sheet.Picture(race, "panel-small", "cream", 115, y, 670, 12);
        Image ball = sheet.Picture(race, "circle", Palette.hues[i % Palette.hues.Count], -155, y, 60, 60);
        // The track spans -220 to 450 and the ball travels from -155 to 385, which leaves 65 at
        // each end for easings that overshoot.
        ball.rectangle.TweenAnchoredPositionAxis(0, 385, 1.5f).Ease(ease).Loop(-1, true);
    }

    Image Place(Image card, string sprite, string color, string name, int i)
    {
        // Five slots above, the rest below: slot 4 gives x = 370, y = 145, and slot 5 gives x =
        // -277, y = -110. The number at x = 278 takes the place that slot 8 would have.
        float x = i < 5 ? i * 185 - 370 : (i - 5) * 185 - 277, y = i < 5 ? 145 : -110;
        Sheet.Text(card, name, 30, "slate", x, y - 115, 220, 40);
        return sheet.Picture(card, sprite, color, x, y, 130, 130);
    }
}
