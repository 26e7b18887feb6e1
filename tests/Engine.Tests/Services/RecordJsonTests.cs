/*
 * Checks how objects become JSON and return from it. Save holds one field for most cases, and Text
 * is the exact form a new Save must take, so changing a field or its default means changing Text
 * too. Read makes a new object, while Fill writes into an existing one.
 */
namespace Engine.Tests;

public class RecordJsonTests
{
    enum Side { Left = 3, Right }

    [Serializable]
    class Item { public int id = 5; public string name; }

    class Save
    {
        public long gold = 888;
        public float share = 0.1f;
        public Side side = Side.Right;
        public Vector2 at = new(1, 2.5f);
        /// <summary>
        /// Null is written as an empty object, with id 0 and not the initial 5, and the null array
        /// below as [].
        /// </summary>
        public Item worn;
        public List<Item> bag = new() { new Item { name = "Hut ü" } };
        public int[] levels;
        public Dictionary<string, int> notStored = new();
        /// <summary>
        /// The attribute brings a private field into the JSON; hidden has none and stays out, as
        /// does the dictionary.
        /// </summary>
        [Stored] bool done = true;
        int hidden = 4;

        public bool isDone => done && hidden == 4;
    }

    const string Text = """{"gold":888,"share":0.1,"side":4,"at":{"x":1,"y":2.5},"worn":{"id":0,"name":""},"bag":[{"id":5,"name":"Hut ü"}],"levels":[],"done":true}""";

    [Fact]
    public void Stored_fields_are_written_in_order_and_read_back()
    {
        Assert.Equal(Text, RecordJson.Write(new Save()));
        // Comparing text after a round trip covers the fields without needing equality on Save.
        Assert.Equal(Text, RecordJson.Write(RecordJson.Read<Save>(Text)));
    }

    [Fact]
    public void Missing_members_keep_their_values_and_unknown_ones_are_passed_over()
    {
        Save read = RecordJson.Read<Save>("""{"gold": 3.0, "other": [1, {}], "bag": [{"name": "a"}]}""");
        // The id is missing from the bag entry and keeps its initial 5; 3.0 is accepted for a
        // whole number.
        Assert.Equal((3, 0.1f, 5, "a"), (read.gold, read.share, read.bag[0].id, read.bag[0].name));

        RecordJson.Fill("""{"done": false}""", read);
        // Gold is still 3, so Fill leaves alone what the text does not mention.
        Assert.Equal((3, false), (read.gold, read.isDone));
    }

    [Fact]
    public void A_name_cut_in_the_middle_of_a_character_is_kept()
    {
        // The emoji takes two UTF-16 units, so cutting one leaves half a pair, which comes back as
        // U+FFFD.
        string cut = "Hut 😀"[..^1];
        string text = RecordJson.Write(new Item { name = cut });
        Assert.Equal("Hut \ufffd", RecordJson.Read<Item>(text).name);
        Assert.Equal("Hut \ufffd", RecordJson.Read<Item>("{\"name\":\"" + cut + "\"}").name);
    }

    /// <summary>
    /// For a nested value the message gives the path to it, as in "bag: id:".
    /// </summary>
    [Theory]
    [InlineData("", "not JSON")]
    [InlineData("[1]", "not as [1]")]
    [InlineData("""{"bag":[{"id":"x"}]}""", "bag: id: \"x\" is no Int32")]
    [InlineData("""{"\ud800":1}""", "A name in this JSON is damaged")]
    public void Wrong_text_says_what_is_wrong(string text, string part) =>
        Assert.Contains(part, Assert.Throws<FormatException>(() => RecordJson.Read<Save>(text)).Message);
}
