/*
 * Lays out a row of buttons on a Sheet and keeps their faces by place, so that Show can colour
 * them. Switches gives each button its own on and off state, while Choice keeps exactly one
 * bright. Both call the given actions once before they return, so callers must have everything
 * ready by then.
 */
namespace Gallery;

/// <summary>Buttons along the bottom of a page, each bright while it is on.</summary>
sealed class SwitchRow
{
    const float Gap = 24, Height = 120;

    readonly Sheet sheet;
    readonly List<Image> faces = new();

    public SwitchRow(Camera camera) => sheet = new Sheet(camera);

    Button Add(string text, int place, int of)
    {
        // Shares 1000 units among the buttons and gaps: four buttons are 232 wide, with middles
        // from -384 to 384.
        float width = (1000 - Gap * (of - 1)) / of;
        Image face = sheet.Picture(sheet.canvas, "button", "slate", (place - (of - 1) / 2f) * (width + Gap), -860, width, Height);
        Sheet.Text(face, text, 38, "white", 0, 6, width, Height).style = FontStyle.Bold;
        faces.Add(face);
        return face.gameObject.AddComponent<Button>();
    }

    void Show(int place, bool isOn) => faces[place].color = Palette.Get(isOn ? "orange" : "slate");

    /// <summary>Each switches one thing, which is on at first.</summary>
    public static void Switches(Camera camera, params (string text, Action<bool> set)[] all)
    {
        var row = new SwitchRow(camera);
        for (int i = 0; i < all.Length; i++)
        {
            (int place, bool isOn) = (i, false);
            // Each pass has its own place and isOn. Using i here would read its value after the
            // loop by the time of a click.
            void Turn()
            {
                isOn = !isOn;
                row.Show(place, isOn);
                all[place].set(isOn);
            }
            row.Add(all[i].text, i, all.Length).onClick.AddListener(Turn);
            Turn();
        }
    }

    /// <summary>One of them is on; at first the last.</summary>
    public static void Choice(Camera camera, Action<int> choose, params string[] all)
    {
        var row = new SwitchRow(camera);
        void Turn(int chosen)
        {
            for (int i = 0; i < all.Length; i++) row.Show(i, i == chosen);
            choose(chosen);
        }
        for (int i = 0; i < all.Length; i++)
        {
            int place = i;
            row.Add(all[i], i, all.Length).onClick.AddListener(() => Turn(place));
        }
        // Comes after the loop because Turn colours all the faces, which must be there by then.
        Turn(all.Length - 1);
    }
}
