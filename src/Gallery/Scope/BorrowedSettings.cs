/*
 * Checks that a PlayScope gives back the settings a guest has changed. The button starts Play,
 * which reads the settings, runs SettingsGame inside the scope, reads them again, closes the scope
 * and compares once more. Show fills one column of the table per reading and returns the uncut
 * values, which Play keeps for the comparison. SettingsGame.fired, a static list shared with the
 * guest, tells which of its work ran late.
 */
using System.Collections;

namespace Gallery;

/// <summary>A game that takes over every setting, and what is left of it once it has closed: nothing.</summary>
public sealed class BorrowedSettings : Demo
{
    const int RowHeight = 46, Top = 580;

    readonly PlayScope game = new("guest");
    Sheet sheet;
    Label result;
    Label[] before, during, after;
    Transform pointer;
    GameObject lamp;

    /// <summary>How many settings differ from those before the game.</summary>
    public int left { get; private set; } = -1;

    public override void Start()
    {
        // The list is static and may still hold entries from an earlier run of the demo.
        SettingsGame.fired.Clear();
        sheet = new Sheet();
        Sheet.Text(sheet.canvas, "Borrowed settings 借用设置", 56, "ink", 0, 890, 980, 80).style = FontStyle.Bold;

        // Six degrees an update: once round in a second, on every display.
        Image dial = sheet.Picture(sheet.canvas, "circle", "white", -360, 745, 170, 170);
        pointer = Sheet.Place(dial, "pointer", 0, 0, 10, 10);
        sheet.Picture(pointer, "panel-small", "red", 0, 36, 12, 80);
        Image bulb = sheet.Picture(sheet.canvas, "circle", "yellow", 360, 745, 110, 110);
        lamp = bulb.gameObject;
        sheet.Button(sheet.canvas, "sky", "play", "Open the game", 0, 745, 460, 130).onClick.AddListener(() => StartTask(Play()));

        sheet.Card(sheet.canvas, 0, -110, 1020, 1490);
        Row("Setting", "before", "in the game", "afterwards", 0, "slate");
        int count = PlayScope.settings.Count;
        (before, during, after) = (new Label[count], new Label[count], new Label[count]);
        // Row 0 is the heading, so setting i stands in row i + 1, at 580 - (i + 1) * 46.
        for (int i = 0; i < count; i++) (before[i], during[i], after[i]) = Row(PlayScope.settings[i].name, "", "", "", i + 1, "ink");
        result = Sheet.Text(sheet.canvas, "", 36, "ink", 0, -905, 980, 60);
    }

    (Label, Label, Label) Row(string name, string a, string b, string c, int row, string color)
    {
        float y = Top - row * RowHeight;
        Sheet.Text(sheet.canvas, name, 28, color, -305, y, 340, RowHeight, Alignment.MiddleLeft);
        Label Cell(string text, float x) => Sheet.Text(sheet.canvas, text, 26, color, x, y, 200, RowHeight, Alignment.MiddleLeft);
        return (Cell(a, -20), Cell(b, 200), Cell(c, 420));
    }

    public override void Update() => pointer.Rotate(0, 0, -6);

    /// <summary>Opens the game for one frame.</summary>
    IEnumerator Play()
    {
        string[] mine = Show(before, null);
        game.Begin();
        SettingsGame guest = null;
        game.Run(() =>
        {
            guest = new GameObject("Guest").AddComponent<SettingsGame>();
            // In time for the guest, whose Start switches the lamp off, because Start does not run
            // within AddComponent.
            guest.light = lamp;
        });
        // Gives the guest time to run Start, which changes the settings, and Update, which leaves
        // work behind.
        yield return null;
        yield return null;
        Show(during, mine);
        // What ran while the game was open is no late call, so counting begins here.
        SettingsGame.fired.Clear();
        game.Run(() =>
        {
            Destroy(guest.gameObject);
            game.End();
        });
        yield return null;
        // Real seconds do not depend on the time scale, which the guest changes too. Three are
        // longer than its longest delay of two.
        yield return Wait.RealSeconds(3);
        string[] now = Show(after, mine);
        left = 0;
        for (int i = 0; i < now.Length; i++)
            if (now[i] != mine[i]) left++;
        result.text = left + " settings differ, the lamp is " + (lamp.activeSelf ? "on" : "off") + ", " + SettingsGame.fired.Count + " late calls";
    }

    static string[] Show(Label[] cells, string[] mine)
    {
        string[] values = SettingsGame.Settings();
        for (int i = 0; i < cells.Length; i++)
        {
            // Cuts off a record's name up to its brace; without a brace IndexOf gives -1 and the
            // text starts at 0. Texts over 13 characters keep 12 and an ellipsis, while the colour
            // depends on the whole value.
            string text = values[i][(values[i].IndexOf('{') + 1)..].Trim();
            cells[i].text = text.Length > 13 ? text[..12] + "…" : text;
            cells[i].color = Palette.Get(mine is null || values[i] == mine[i] ? "ink" : "red");
        }
        return values;
    }
}
