/*
 * Turns a star level into a localized word and the colours of its label. SetStar uses starLv - 1
 * as the index into the three colour tables, but looks the word up in starDesc by the level
 * itself. A new level therefore needs an entry in each table at the matching place, and its
 * language key in starDesc.
 */
using Ostrel.Base;

namespace Ostrel.Battle;

/// <summary>The stars are told in words, in a colour for each level.</summary>
public partial class BattleIntroductionBubble
{
    public struct BubbleStarInfo(int langKey, Color color)
    {
        public int langKey = langKey;
        public Color color = color;
    }

    /// <summary>
    /// The starDesc of each bubble takes its colours from here at construction, so a replaced entry
    /// reaches only bubbles created afterwards, and a missing key makes the construction throw.
    /// </summary>
    public static Dictionary<string, Color> bubbleColor = new()
    {
        ["white"] = Colour(225, 223, 246),
        ["red"] = Colour(255, 100, 100),
        ["yellow"] = Colour(255, 220, 44),
        ["purple"] = Colour(243, 141, 255),
        ["blue"] = Colour(91, 180, 255),
        ["green"] = Colour(111, 238, 101),
    };

    /// <summary>By star level.</summary>
    public Dictionary<int, BubbleStarInfo> starDesc = new()
    {
        [1] = new(60110, bubbleColor["green"]),
        [2] = new(60042, bubbleColor["blue"]),
        [3] = new(60043, bubbleColor["blue"]),
        [4] = new(60044, bubbleColor["purple"]),
        [5] = new(60112, bubbleColor["purple"]),
        [6] = new(60045, bubbleColor["yellow"]),
        [7] = new(60046, bubbleColor["yellow"]),
        [8] = new(60047, bubbleColor["red"]),
        [9] = new(60048, bubbleColor["red"]),
        [10] = new(60049, bubbleColor["white"]),
        [11] = new(60055, bubbleColor["white"]),
        [12] = new(60056, bubbleColor["white"]),
        [13] = new(60057, bubbleColor["white"]),
        [14] = new(60058, bubbleColor["white"]),
        [15] = new(60059, bubbleColor["white"]),
    };

    // From here on by star level - 1.
    public Color[] Hero_Star_Color =
    [
        Colour(152, 217, 128), Colour(123, 199, 222), Colour(123, 199, 222), Colour(204, 148, 244), Colour(204, 148, 244),
        Colour(255, 223, 94), Colour(255, 223, 94), Colour(246, 99, 103), Colour(246, 99, 103),
        Color.white, Color.white, Color.white, Color.white, Color.white, Color.white,
    ];

    /// <summary>
    /// Levels 10 to 15 share a white face, so outline and gradient tell them apart: 10 and 11 are
    /// alike, 12 to 14 are alike, and 15 stands alone.
    /// </summary>
    public Color[] Hero_Star_Out_Color =
    [
        Colour(46, 66, 47), Colour(39, 56, 69), Colour(39, 56, 69), Colour(62, 46, 79), Colour(62, 46, 79),
        Colour(61, 42, 34), Colour(61, 42, 34), Colour(69, 27, 28), Colour(69, 27, 28),
        Colour(5, 58, 91), Colour(5, 58, 91), Colour(108, 14, 114), Colour(108, 14, 114), Colour(108, 14, 114), Colour(152, 10, 10),
    ];

    /// <summary>The upper and the lower colour; the same twice means no gradient.</summary>
    public Color[,] Hero_Star_Gradient_Color =
    {
        { Color.white, Color.white }, { Color.white, Color.white }, { Color.white, Color.white }, { Color.white, Color.white }, { Color.white, Color.white },
        { Color.white, Color.white }, { Color.white, Color.white }, { Color.white, Color.white }, { Color.white, Color.white },
        { Colour(243, 255, 255), Colour(179, 220, 255) }, { Colour(243, 255, 255), Colour(179, 220, 255) },
        { Colour(255, 251, 255), Colour(244, 193, 245) }, { Colour(255, 251, 255), Colour(244, 193, 245) }, { Colour(255, 251, 255), Colour(244, 193, 245) },
        { Color.white, Colour(253, 171, 171) },
    };

    static Color Colour(float red, float green, float blue) => new(Clamp1(red, 255), Clamp1(green, 255), Clamp1(blue, 255), 1);

    /// <summary>
    /// Divides and nothing more: 51 of 255 gives 0.2, and a value above max gives more than 1.
    /// </summary>
    public static float Clamp1(float value, float max) => value / max;

    public void SetStar(int starLv)
    {
        // Without a language lookup the label keeps its text and colours.
        if (UtilityTool.GetLanguage is null) return;
        var label = stars.GetComponent<RichLabel>();
        int i = starLv - 1;
        // Level 0 gives -1 and level 16 gives 15, both outside the 15 entries: the label turns
        // black, and as starDesc lacks these levels too, its text becomes empty.
        if (i < 0 || i >= Hero_Star_Color.Length) label.color = Color.black;
        else
        {
            label.color = Hero_Star_Color[i];
            // The tables are public and can differ in length, so the outline and the gradient
            // check their own bounds.
            label.outlineColor = i < Hero_Star_Out_Color.Length ? Hero_Star_Out_Color[i] : Color.black;
            // Compares the pair: level 9 has white twice and gets no gradient, level 10 has two
            // blues and gets one. The flag is written either way, because a pooled label may still
            // have it on.
            label.cornerColors = i < Hero_Star_Gradient_Color.GetLength(0) && Hero_Star_Gradient_Color[i, 0] != Hero_Star_Gradient_Color[i, 1];
            if (label.cornerColors)
            {
                (Color top, Color bottom) = (Hero_Star_Gradient_Color[i, 0], Hero_Star_Gradient_Color[i, 1]);
                label.SetCornerColors(top, top, bottom, bottom);
            }
        }
        label.text = starDesc.TryGetValue(starLv, out BubbleStarInfo info) ? Guard.Ask(() => UtilityTool.GetLanguage(info.langKey), "") : "";
    }
}
