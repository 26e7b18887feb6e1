using System;
using System.Collections.Generic;

namespace Ostrel.Sdk;

/// <summary>Asks a developer how a service of the phone shall answer. Questions wait for each other.</summary>
[HostService]
public sealed class AnswerPanel : Component
{
    const float Width = 900, Height = 840;

    static readonly Dictionary<string, string> titles = new() { ["login"] = "Log in", ["pay"] = "Pay", ["share"] = "Share", ["review"] = "Rate the game" };

    sealed record Question(string service, string text, Action<Outcome> answer);

    readonly Queue<Question> waiting = new();
    SpriteAtlas sprites;
    GameObject panel, events;
    Label title, text;

    public static void Ask(string service, string text, Action<Outcome> answer)
    {
        GameObject holder = Dispatcher.instance.gameObject;
        if (!holder.TryGetComponent(out AnswerPanel asking)) asking = holder.AddComponent<AnswerPanel>();
        asking.waiting.Enqueue(new Question(service, text, answer));
        asking.Show();
    }

    public override void Awake()
    {
        sprites = Resources.Load<SpriteAtlas>("gallery/sprites");
        panel = new GameObject("answer panel", typeof(Canvas), typeof(CanvasScaler), typeof(CanvasRaycaster));
        panel.transform.SetParent(transform, false);
        // Below the toast alone.
        panel.GetComponent<Canvas>().sortingOrder = short.MaxValue - 1;
        panel.GetComponent<CanvasScaler>().mode = CanvasScaler.Mode.Expand;
        // What lies below cannot be pressed while a question is open.
        Image shade = Picture(panel.transform, null, new Color(0.08f, 0.1f, 0.16f, 0.6f), 0, 0, 0, 0);
        shade.rectangle.Stretch();
        Transform card = Picture(panel.transform, "panel-large", Palette.Get("white"), 0, 0, Width, Height).transform;
        title = Text(card, "", 60, "ink", 325, 80);
        title.style = FontStyle.Bold;
        text = Text(card, "", 40, "ink", 205, 130);
        Text(card, "How shall the phone answer?", 32, "slate", 85, 50);
        Choice(card, Outcome.Success, "green", -5);
        Choice(card, Outcome.Cancel, "orange", -135);
        Choice(card, Outcome.Error, "red", -265);
        panel.SetActive(false);
    }

    void Choice(Transform card, Outcome outcome, string color, float y)
    {
        Image face = Picture(card, "button", Palette.Get(color), 0, y, Width - 160, 110);
        Text(face.transform, outcome.ToString(), 40, "white", 5, 80).style = FontStyle.Bold;
        face.gameObject.AddComponent<Button>().onClick.AddListener(() => Choose(outcome));
    }

    Image Picture(Transform parent, string sprite, Color color, float x, float y, float width, float height)
    {
        Image image = Place<Image>(parent, x, y, width, height);
        image.color = color;
        if (sprite is null || sprites == null) return image;
        image.sprite = sprites.GetSprite(sprite);
        image.type = Image.Type.Sliced;
        return image;
    }

    static Label Text(Transform parent, string words, float size, string color, float y, float height)
    {
        Label label = Place<Label>(parent, 0, y, Width - 120, height);
        (label.text, label.fontSize, label.color, label.alignment, label.raycastTarget) = (words, size, Palette.Get(color), Alignment.MiddleCenter, false);
        return label;
    }

    static T Place<T>(Transform parent, float x, float y, float width, float height) where T : Graphic
    {
        var graphic = new GameObject(typeof(T).Name, typeof(T)).GetComponent<T>();
        graphic.transform.SetParent(parent, false);
        graphic.rectangle.anchoredPosition = new Vector2(x, y);
        graphic.rectangle.sizeDelta = new Vector2(width, height);
        return graphic;
    }

    void Show()
    {
        panel.SetActive(waiting.Count > 0);
        if (waiting.Count == 0)
        {
            if (events != null) Destroy(events);
            return;
        }
        Question first = waiting.Peek();
        (title.text, text.text) = (titles[first.service], first.text);
        if (EventSystem.current == null) events = new GameObject("answer events", typeof(EventSystem));
    }

    void Choose(Outcome outcome)
    {
        Question answered = waiting.Dequeue();
        Show();
        answered.answer(outcome);
    }
}
