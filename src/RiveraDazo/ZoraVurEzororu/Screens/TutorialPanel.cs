namespace ZoraVurEzororu;

/// <summary>A hand and a text; whoever teaches places them.</summary>
public class TutorialPanel : TutorialPanelProperty
{
    const float Beat = 1.2f, Margin = 12;

    public Rectangle hand => HandImage_Ima.rectangle;
    public Rectangle TutorialText => TutorialText_Tex.rectangle;

    public override void Show()
    {
        base.Show();
        Tweens.Stop(TutorialText);
        TutorialText.localScale = Vector3.one;
        TutorialText.TweenScale(Beat, 0.7f).Ease(Ease.Linear).Loop(-1, true);
    }

    /// <summary>While one drags, the buttons that it points at are not there.</summary>
    public override void Update() => HandImage_Ima.enabled = DragManager.Instance.currentDragTran == null;

    public override void Hide()
    {
        base.Hide();
        Tweens.Stop(hand);
    }

    /// <summary>The text makes room for a note at the same place.</summary>
    public static void Hush(bool isOn)
    {
        if (UIManager.Instance.panelsDic.TryGetValue(nameof(TutorialPanel), out YBasePanel panel)) ((TutorialPanel)panel).TutorialText.gameObject.SetActive(!isOn);
    }

    public void ChangeTutorialText(string text) => TutorialText_Tex.text = text;

    /// <summary>Shows a text with the number of the table.</summary>
    public static TutorialPanel Say(string id)
    {
        var panel = UIManager.Instance.ShowPanel<TutorialPanel>();
        panel.ChangeTutorialText(CSVManager.Instance.GetLang(id));
        panel.TutorialText.anchoredPosition = new Vector2(0, panel.TutorialText.anchoredPosition.y);
        return panel;
    }

    /// <summary>The hand stays at a button and beats.</summary>
    /// <param name="textAbove">How far the text stands above it.</param>
    public void PointAt(Transform button, float textAbove)
    {
        hand.gameObject.SetActive(true);
        hand.position = button.position;
        // As far to its side as all of the text stays in sight while it beats.
        float room = Math.Max(0, (((Rectangle)transform).rect.width - Beat * TutorialText_Tex.preferredWidth) / 2 - Margin);
        TutorialText.anchoredPosition = new Vector2(Math.Clamp(hand.anchoredPosition.x, -room, room), hand.anchoredPosition.y + textAbove);
        Tweens.Stop(hand);
        hand.localScale = Vector3.one;
        hand.TweenScale(Beat, 0.5f).Ease(Ease.Linear).Loop(-1, true);
    }

    public void Write(Vector2 at, int fontSize, Vector2 size)
    {
        TutorialText.anchoredPosition = at;
        TutorialText.sizeDelta = size;
        TutorialText_Tex.fontSize = fontSize;
    }
}
