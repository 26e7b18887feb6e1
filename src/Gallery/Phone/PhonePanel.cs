/*
 * Tries the bridge to phone classes by calling Doorbell through its registered name instead of
 * directly. Start registers the class, lists the known names in a scrolling card and adds four
 * buttons: a call with a result, a static field, a callback and a failing call. Each of them ends
 * in Write, which keeps the journal and the label in step.
 */
namespace Gallery;

/// <summary>The classes that answer for the phone, and one of each kind of call to them.</summary>
public sealed class PhonePanel : Demo
{
    sealed class Bell(Action<string> heard) : PhoneCallback("gallery.OnRing")
    {
        public void onRing(string sound) => heard(sound);
    }

    readonly List<string> written = new();
    Label answers;

    /// <summary>What came back, newest first.</summary>
    public IReadOnlyList<string> journal => written;

    public override void Start()
    {
        // Has to come before the lookup by name on the next line and before the names are listed
        // below.
        Phone.Register(typeof(Doorbell));
        var bell = new PhoneClass("gallery.Doorbell");
        var sheet = new Sheet();
        Sheet.Text(sheet.canvas, "The phone 手机", 60, "ink", 0, 880, 980, 80).style = FontStyle.Bold;
        Image classes = sheet.Card(sheet.canvas, 0, 560, 1000, 520);
        // The longest name fits; there are more than the card can show at once.
        classes.gameObject.AddComponent<RectangleMask>();
        var list = classes.gameObject.AddComponent<ScrollView>();
        list.horizontal = false;
        Label names = Sheet.Text(classes, string.Join("\n", Phone.classNames), 28, "slate", 0, 0, 920, Phone.classNames.Length * 34 + 60);
        (names.alignment, list.content) = (Alignment.MiddleLeft, names.rectangle);
        // Lines up the top of the text with the top of the card: 20 names make a height of 740, so
        // y is -110 and the upper edge lies at -110 + 370 = 260, half of 520.
        names.rectangle.anchoredPosition = new Vector2(0, (520 - names.rectangle.sizeDelta.y) / 2);

        void Add(int row, string color, string icon, string text, Action press) =>
            sheet.Button(sheet.canvas, color, icon, text, 0, 190 - row * 150, 760, 130).onClick.AddListener(() => press());
        Add(0, "sky", "plus", "Add 2 and 3", () => Write("Add gave " + bell.CallStatic<int>("Add", 2, 3)));
        Add(1, "green", "tick", "Write the owner", () =>
        {
            bell.SetStatic("owner", "Mia");
            Write("The owner is " + bell.GetStatic<string>("owner"));
        });
        Add(2, "violet", "sound", "Ring in a second", () =>
        {
            Write("Waiting for the bell");
            bell.CallStatic("RingLater", new Bell(sound =>
            {
                // Asked before posting, because inside the posted action the answer would tell of
                // the dispatcher's thread, not of the one that rang.
                string thread = MainThread.isCurrent ? "the main thread" : "a worker thread";
                Dispatcher.Post(() => Write("\"" + sound + "\" on " + thread));
            }));
        });
        Add(3, "orange", "close", "Ask for what is not there", () =>
        {
            // Doorbell has no Knock, so this shows the message of the PhoneException; other
            // exceptions would pass through.
            try { bell.CallStatic("Knock"); }
            catch (PhoneException e) { Write(e.Message); }
        });
        Image card = sheet.Card(sheet.canvas, 0, -660, 1000, 480);
        answers = Sheet.Text(card, "Press a button", 34, "ink", 0, 0, 920, 440, Alignment.UpperLeft);
    }

    void Write(string text)
    {
        // Inserting at the front keeps the newest line on top, in the journal as in the label.
        written.Insert(0, text);
        answers.text = string.Join("\n", written);
    }
}
