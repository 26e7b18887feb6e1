/*
 * Shows one question at a time with three buttons and hands the pressed outcome to whoever asked.
 * Ask finds or adds the panel on the Dispatcher's object, queues the question and calls Show,
 * which displays the head of the queue. That question stays in the queue while it is open; Choose
 * takes it out, lets Show bring up the next one or hide the panel, and then runs the answer.
 */
namespace Ostrel.Sdk;

/// <summary>Asks a developer how a service of the phone shall answer. Questions wait for each other.</summary>
[HostService]
public sealed class AnswerPanel : Component
{
    const float Width = 900, Inside = 740;

    /// <summary>
    /// Show looks the service up here by index, so a service without a title throws; a new service
    /// needs an entry.
    /// </summary>
    static readonly Dictionary<string, string> titles = new() { ["login"] = "Log in", ["pay"] = "Pay", ["share"] = "Share", ["review"] = "Rate the game" };

    sealed record Question(string service, string text, Action<Outcome> answer);

    readonly Queue<Question> waiting = new();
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
        panel = PanelParts.MakeCanvas(this, "answer panel");
        panel.AddComponent<CanvasScaler>().mode = CanvasScaler.Mode.Expand;
        // What lies below cannot be pressed while a question is open.
        Image shade = PanelParts.Place<Image>(panel.transform, 0, 0, 0, 0);
        shade.color = new Color(0.08f, 0.1f, 0.16f, 0.6f);
        shade.rectangle.Stretch();
        Image card = PanelParts.Picture(panel.transform, "panel-large", "white", 0, 0, Width, 840);
        title = PanelParts.Text(card, "", 60, "ink", 325, Inside, 80);
        title.style = FontStyle.Bold;
        text = PanelParts.Text(card, "", 40, "ink", 205, Inside, 130);
        PanelParts.Text(card, "How shall the phone answer?", 32, "slate", 85, Inside, 50);
        PanelParts.Button(card, "Success", "green", -5, Inside, () => Choose(Outcome.Success));
        PanelParts.Button(card, "Cancel", "orange", -135, Inside, () => Choose(Outcome.Cancel));
        PanelParts.Button(card, "Error", "red", -265, Inside, () => Choose(Outcome.Error));
        panel.SetActive(false);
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
        // Made only when no event system is current, and kept in a field so that Show destroys
        // just this one once the queue is empty.
        if (EventSystem.current == null) events = new GameObject("answer events", typeof(EventSystem));
    }

    void Choose(Outcome outcome)
    {
        Question answered = waiting.Dequeue();
        // Comes before the answer: should that throw, the panel has already moved on from the
        // question that was taken out.
        Show();
        answered.answer(outcome);
    }
}
