namespace ZoraVurEzororu;

/// <summary>A hand and a text; whoever teaches places them.</summary>
public class TutorialPanel : TutorialPanelProperty
{
    public Rectangle hand => HandImage_Ima.rectangle;
    public Rectangle TutorialText => TutorialText_Tex.rectangle;

    public override void Show()
    {
        base.Show();
        Tweens.Stop(TutorialText);
        TutorialText.localScale = Vector3.one;
        TutorialText.TweenScale(1.2f, 0.7f).Ease(Ease.Linear).Loop(-1, true);
    }

    public override void Hide()
    {
        base.Hide();
        Tweens.Stop(hand);
    }

    public void ChangeTutorialText(string text) => TutorialText_Tex.text = text;

    /// <summary>Shows a text with the number of the table.</summary>
    public static TutorialPanel Say(string id)
    {
        var panel = UIManager.Instance.ShowPanel<TutorialPanel>();
        panel.ChangeTutorialText(CSVManager.Instance.GetLang(id));
        return panel;
    }

    /// <summary>The hand stays at a button and beats.</summary>
    /// <param name="textAbove">How far the text stands above it.</param>
    public void PointAt(Transform button, float textAbove)
    {
        hand.gameObject.SetActive(true);
        hand.position = button.position;
        TutorialText.anchoredPosition = new Vector2(TutorialText.anchoredPosition.x, hand.anchoredPosition.y + textAbove);
        Tweens.Stop(hand);
        hand.localScale = Vector3.one;
        hand.TweenScale(1.2f, 0.5f).Ease(Ease.Linear).Loop(-1, true);
    }

    public void Write(Vector2 at, int fontSize, Vector2 size)
    {
        TutorialText.anchoredPosition = at;
        TutorialText.sizeDelta = size;
        TutorialText_Tex.fontSize = fontSize;
    }
}
