/*
 * Checks the parts of the dog game that work without an opened level: values that tell their
 * listeners of a change, events bound to an object's life, random draws, the level table, the grid
 * of cells and the text outline. Each test builds its own small input and compares the result with
 * numbers worked out by hand. The draws are extension methods on ExtensionToolRandom, which is why
 * the class itself carries that interface and calls them on this.
 */
using ThePuppyDeteclive;

namespace Games.Tests;

/// <summary>Same dog: values and events, and what else needs no scene.</summary>
public class ThePuppyDetecliveRuleTests : Engine.Testing.EngineTest, ExtensionToolRandom
{
    [Theory]
    [InlineData(1, "less 1, changed 1, same 1")]
    [InlineData(2, "same 2")]
    [InlineData(3, "more 3, changed 3, same 3")]
    public void A_value_tells_which_way_it_went(int written, string told)
    {
        // The value starts at 2. Writing 1 calls the decrease first, then the change, then
        // OnValueEqual, which is called at each write, even when the value differs; writing 2
        // calls that last one alone.
        var calls = new List<string>();
        var value = new BindablePropertyCompare<int>(2)
        {
            OnValueDecrease = v => calls.Add("less " + v), OnValueIncrease = v => calls.Add("more " + v), OnValueEqual = v => calls.Add("same " + v), OnValueChanged = v => calls.Add("changed " + v),
        };
        value.Value = written;
        Assert.Equal(told, string.Join(", ", calls));
        // Reset also drops the listeners: going from 7 to 8 would be an increase, yet the list of
        // calls stays as it was.
        value.Reset(7);
        value.Value = 8;
        Assert.Equal(told, string.Join(", ", calls));
    }

    /// <summary>As when the last dog of a round is found: the count goes back to 0 while it is told.</summary>
    [Fact]
    public void A_listener_may_write_the_value_it_hears_of()
    {
        var value = new BindablePropertyCompare<int>();
        var changes = new List<int>();
        // Writing 1 calls the increase before the change, and this listener writes 0 at once. The
        // inner write reports 0, and when the outer one goes on it reports the value as it now
        // stands, so 0 is heard twice and 1 not at all.
        value.OnValueIncrease += _ => value.Value = 0;
        value.OnValueChanged += changes.Add;
        value.Value = 1;
        Assert.Equal((0, "0, 0"), (value.Value, string.Join(", ", changes)));
    }

    [Fact]
    public void Events_reach_those_whose_object_still_lives()
    {
        var heard = new List<string>();
        GameObject first = new("first", typeof(BasePropFunc)), second = new("second", typeof(BasePropFunc));
        // Listen ties the listener to its object, so nobody has to sign off by hand. Three sends
        // reach two objects, then one, then none, which makes the three names expected at the end.
        foreach (GameObject one in new[] { first, second }) one.GetComponent<BasePropFunc>().Listen<GameReturnEvent>(_ => heard.Add(one.name));
        GamePlayParams.MainEventSystem.Send<GameReturnEvent>();
        DestroyNow(first);
        GamePlayParams.MainEventSystem.Send<GameReturnEvent>();
        DestroyNow(second);
        GamePlayParams.MainEventSystem.Send<GameReturnEvent>();
        Assert.Equal(["first", "second", "second"], heard);
    }

    [Fact]
    public void Draws_keep_to_their_range()
    {
        for (int i = 0; i < 30; i++)
        {
            host.Step();
            // The upper bound is left out, so five different draws from 0 to 5 must be just 0 to
            // 4, in whatever order.
            Assert.Equal([0, 1, 2, 3, 4], this.RandomUnrepeatNumbers(0, 5, 5).Order());
            Assert.InRange(this.RandomNumber(1, 4), 1, 3);
            Assert.Equal(1, this.RandomNumberNotEqual(0, 2, 0));
            // Three draws from only two values cannot all differ, so nothing but the range is
            // checked.
            Assert.All(this.GetRandomNumbersWithNoRepeat(3, 0, 2), drawn => Assert.InRange(drawn, 0, 1));
            Assert.Equal(3, this.GenerateRandomNumbers(0, 5, 3).Count);
        }
        // Six different numbers do not exist between 0 and 4. RandomUnrepeatNumbers answers with
        // null, while GenerateRandomNumbers throws, so callers have to handle the two differently.
        Assert.Null(this.RandomUnrepeatNumbers(0, 5, 6));
        // Counting from 0 and passing over the excluded 1 gives 0, 2, 3, and index 2 is the 3.
        Assert.Equal(3, Extension01.GetNumberAtIndex(2, [1, 5], 0));
        Assert.Throws<ArgumentException>(() => this.GenerateRandomNumbers(0, 5, 7));
    }

    [Fact]
    public void The_table_s_lines_count_and_not_its_first_column()
    {
        // The first column says 9 and 8, but a level is known by its line after the head, here 1
        // and 2. The quoted 20 is read as a number, and from the tenth column on the cells are
        // read in pairs, one for each round.
        var table = new TextAsset("levels", System.Text.Encoding.UTF8.GetBytes("head\r\n9, ,,,,\"20\",2,,,4,1,6,2\r\n8,,,,,10,0\r\n"));
        CSVDataRule.ReadTextAsset(table, 1, out LevelData level);
        Assert.Equal((1, 20, 2), (level.LevelIndex, level.Counter, level.RoundNum));
        Assert.Equal([(4, 1), (6, 2)], level.RoundDatas.Select(round => (round.DogNumber, round.TargetDogNumRequire)));
        CSVDataRule.ReadTextAsset(table, 2, out level);
        Assert.Empty(level.RoundDatas);
        Assert.Equal([false, true, true, false], Enumerable.Range(0, 4).Select(line => CSVDataRule.HasLevel(table, line)));

        (bool found, DogInfo last, List<DogInfo> all) = CSVDataRule.SplitDogTypeAndDeformation("xx3yy5xx1yy");
        Assert.True(found);
        // The second group has no number after its yy and is left out, so one dog remains, the one
        // with type 3 and deformation 5.
        Assert.Equal((1, DogType.type03, DogDeformation.deformation05), (all.Count, last.DogType, last.DogDeformation));
        Assert.Throws<ArgumentException>(() => CSVDataRule.SplitDogTypeAndDeformation("xx7yy1"));
        Assert.Equal(DogType.invalid, Extension03.ParseTEnum<DogType>(5));
    }

    [Fact]
    public void Cells_are_listed_column_by_column_from_the_top()
    {
        // A field 6 wide and 8 high around (1, 2), in 3 columns and 4 rows, has cells of 2 by 2.
        // The first centre is at x = 1 - 3 + 1 = -1 and y = 2 + 4 - 1 = 5. Index 5 is the second
        // cell of the second column, (1, 3).
        List<Vector3> cells = DogPrefabManager.Cells(new Vector3(1, 2, 0), 6, 8, 3, 4);
        Assert.Equal(12, cells.Count);
        Assert.Equal(0, Vector3.Distance(new Vector3(-1, 5, 0), cells[0]), 0.001f);
        Assert.Equal(0, Vector3.Distance(new Vector3(1, 3, 0), cells[5]), 0.001f);
    }

    [Fact]
    public void An_outline_makes_room_around_each_character()
    {
        var outline = new GameObject("outline", typeof(Label)).AddComponent<Text2DOutline>();
        outline.outlineWidth = 2;
        var mesh = new MeshBuffer();
        void Draw()
        {
            mesh.Clear();
            mesh.AddQuad(new Rect(0, 0, 10, 20), Color.white, new Rect(0.1f, 0.2f, 0.1f, 0.2f));
            outline.ModifyMesh(mesh);
        }

        Draw();
        MeshVertex corner = mesh.GetVertex(0);
        Assert.Equal((4, new Vector3(-2, -2, 0)), (mesh.vertexCount, corner.position));
        // The quad is 10 by 20 with 0.1 by 0.2 of the texture, so one unit is 0.01. A margin of 2
        // moves the corner from 0.1 to 0.08 and from 0.2 to 0.18. The bounds of the character
        // itself stay in uv1 and uv2, here from 0.2 up to 0.4 in height.
        Assert.Equal(0.08f, corner.uv0.x, 0.0001f);
        Assert.Equal(0.18f, corner.uv0.y, 0.0001f);
        Assert.Equal((0.1f, 0.2f), (corner.uv1.x, corner.uv1.y));
        Assert.Equal(0.4f, corner.uv2.y, 0.0001f);

        outline.BUseShadow = outline.BUseTextGradient = true;
        outline.ShadowGradient = new Engine.Gradient(Color.black, Color.black);
        outline.TextGradient = new Engine.Gradient(Color.red, Color.blue);
        outline.ShadowOutlineOffset = new Vector2(0, -5);
        Draw();
        // The shadow's four vertices come first and those of the text begin at index 4. The shadow
        // is only moved by its offset, without the margin, and carries -1 in uv3.x. The text has
        // blue on its first vertex and red on the next.
        Assert.Equal((8, new Vector3(0, -5, 0), -1), (mesh.vertexCount, mesh.GetVertex(0).position, mesh.GetVertex(0).uv3.x));
        Assert.Equal(((Color32)Color.blue, (Color32)Color.red), (mesh.GetVertex(4).color, mesh.GetVertex(5).color));
    }
}
