/*
 * Sends one request to the phone's services for each button and writes the outcome into a single
 * label. Start makes the label first, then sets the review listeners, then adds the buttons, whose
 * callbacks all end in Show. A new answer replaces the last one, and heard reads it back from the
 * label itself.
 */
using Korvath;

namespace Gallery;

/// <summary>Calls the phone's services as the game does, and shows what came back.</summary>
public sealed class PhoneServices : Demo
{
    Sheet sheet;
    Label answer;

    /// <summary>
    /// Needs Start to have run, since the label is made there.
    /// </summary>
    public string heard => answer.text;

    public override void Start()
    {
        sheet = new Sheet();
        Sheet.Text(sheet.canvas, "Phone services 手机服务", 60, "ink", 0, 820, 980, 80).style = FontStyle.Bold;
        Image card = sheet.Card(sheet.canvas, 0, 500, 980, 440);
        Sheet.Text(card, "The last answer", 36, "slate", 0, 150, 900, 60);
        answer = Sheet.Text(card, "none yet", 40, "ink", 0, -30, 880, 280);

        var sdk = (KorvathSDK_Android)KorvathSDK.Instance;
        sdk.SetReviewListener(() => Show("Reviews are ready"), () => Show("The review is done"));
        Add(0, "sky", "home", "Log in", () => sdk.Login((code, message, token, id, info) => Show(code == 0 ? "Player " + id + " is logged in" : "No login (" + code + "): " + message), "guestLogin"));
        Add(1, "green", "coin", "Pay", () => sdk.PayOrder(1, "1", "4.99", "gems.small", "order 7", "", false, 1, (paid, code, text) => Show((paid ? "Paid: " : "Not paid (" + code + "): ") + text), "1", "60 gems"));
        Add(2, "violet", "next", "Share", () => sdk.ShareFacebook("https://example.org/gift", (shared, code, text) => Show(shared ? "Shared" : "Not shared (" + code + ") " + text)));
        // Passes no callback of its own: its outcome arrives through the listeners set above.
        Add(3, "orange", "star", "Rate the game", sdk.ReviewStart);
        Add(4, "pink", "bolt", "Vibrate", () =>
        {
            new PhoneObject("com.ostrel.VibratorTool").Call("setVibrator", new PhoneClass(Phone.PlayerClass).GetStatic<PhoneObject>("currentActivity"), 60);
            // Reads the newest entry of the record, so it must follow the call that vibrates.
            Show("Vibrated for " + Haptics.record[^1].duration + " s");
        });
    }

    /// <summary>
    /// Rows lie 190 apart: row 0 is at 150 and row 4 at -610.
    /// </summary>
    void Add(int row, string color, string icon, string text, System.Action press) =>
        sheet.Button(sheet.canvas, color, icon, text, 0, 150 - row * 190, 700, 150).onClick.AddListener(() => press());

    void Show(string text) => answer.text = text;
}
