/*
 * Pins down what the helpers in ParseUtil return, by comparing them with worked values in groups:
 * conversion of texts, plane geometry, grids, matrices and enciphered bodies. The cases on an edge
 * matter most, since callers may rely on which side of a limit counts. The tests pass no state to
 * one another; only the one for bodies has to put settings in place before it calls the helpers.
 */
using System.Text;
using System.Text.Json.Nodes;
using Engine.Testing;
using vuskVuduzUzizo.Plugins.Merovin.YebCore.Utils;

namespace YebCore.Tests.Utils;

public class ParseUtilTests : EngineTest
{
    /// <summary>
    /// Eighth is 8, which is 1 shifted left by Diamonds (3), so it can serve as a mask for that one
    /// member in IsSelectEnum.
    /// </summary>
    enum Suit { Hearts, Spades, Clubs, Diamonds, Eighth = 8 }

    [Fact]
    public void Texts_become_values()
    {
        // A text that holds a number converts, while a null and a missing key both give the
        // default of the type asked for.
        var data = (JsonObject)JsonNode.Parse("""{"text": "12", "yes": true, "none": null, "number": 5}""");
        Assert.Equal((12, true, 0, 0f, "5"), (ParseUtil.GetJsonValue<int>(data, "text"), ParseUtil.GetJsonValue<bool>(data, "yes"),
            ParseUtil.GetJsonValue<int>(data, "none"), ParseUtil.GetJsonValue<float>(data, "absent"), ParseUtil.GetJsonValue<string>(data, "number")));
        Assert.Equal(new Vector3(1.5f, 2, 3), ParseUtil.StringToVector3("1.5,2,3", ','));
        Assert.Throws<IndexOutOfRangeException>(() => ParseUtil.StringToVector3("1,2", ','));
        Assert.Equal(Suit.Clubs, ParseUtil.StringToEnum<Suit>("Clubs"));
        // Only names are accepted: "2" is refused although Clubs has that value.
        Assert.Throws<ArgumentException>(() => ParseUtil.StringToEnum<Suit>("2"));
        // The first argument is a bit position and the second a mask: 1 << 3 is in 8, 1 << 2 is
        // not.
        Assert.Equal((true, false), (ParseUtil.IsSelectEnum(Suit.Diamonds, Suit.Eighth), ParseUtil.IsSelectEnum(Suit.Clubs, Suit.Eighth)));
        // Halves go to the even digit: 0.125 becomes 0.12, but 0.375 becomes 0.38.
        Assert.Equal(new Vector3(0.12f, 0.38f, 1), ParseUtil.FormatFloat(new Vector3(0.125f, 0.375f, 1), 2));
        Assert.Equal(("a-b-c", ""), (ParseUtil.AddSep("abc", "-"), ParseUtil.AddSep("", "-")));
        // 3725 seconds are 1 h, 2 min and 5 s; without hours the minutes run on to 62.
        Assert.Equal(("1:2:5", "62:5"), (ParseUtil.FormatHMSTime("{0}:{1}:{2}", 3725), ParseUtil.FormatMSTime("{0}:{1}", 3725)));
    }

    [Fact]
    public void Points_lie_inside_or_outside()
    {
        List<Vector2> square = [new(0, 0), new(1, 0), new(1, 1), new(0, 1)];
        // The left edge (x = 0) counts as inside and the right edge (x = 1) as outside, so squares
        // side by side do not both claim a point.
        Assert.Equal([true, false, true, false], new[] { 0.5f, 1.5f, 0, 1 }.Select(x => ParseUtil.IsInPolygon(new Vector2(x, 0.5f), square)));
        Assert.False(ParseUtil.IsInPolygon(Vector2.zero, []));

        Assert.True(ParseUtil.IntersectionPoint(new(0, 0), new(2, 2), new(0, 2), new(2, 0), out Vector2 point));
        Assert.Equal(Vector2.one, point);
        // Segments that merely share an end, here (2, 2), do not count as crossing.
        Assert.False(ParseUtil.IntersectionPoint(new(0, 0), new(2, 2), new(2, 2), new(3, 0), out _));

        bool Beside(float x, float y) => ParseUtil.CheckPointIsInLine(new(x, y), new(0, 0), new(4, 0), 1);
        // A distance equal to the width of 1 still counts, while the end of the line itself does
        // not.
        Assert.Equal((true, false, false), (Beside(2, 1), Beside(2, 1.1f), Beside(4, 0)));
    }

    [Fact]
    public void Grids_turn_and_flip()
    {
        int[,] grid = { { 1, 2, 3 }, { 4, 5, 6 } };
        // True turns clockwise, so two rows of three become three rows of two and the left column,
        // read upwards, becomes the first row.
        Assert.Equal(new[,] { { 4, 1 }, { 5, 2 }, { 6, 3 } }, ParseUtil.RotateArray(grid, true));
        Assert.Equal(new[,] { { 3, 6 }, { 2, 5 }, { 1, 4 } }, ParseUtil.RotateArray(grid, false));
        // True mirrors within the rows; false swaps the order of the rows.
        Assert.Equal(new[,] { { 3, 2, 1 }, { 6, 5, 4 } }, ParseUtil.FlipArray(grid, true));
        Assert.Equal(new[,] { { 4, 5, 6 }, { 1, 2, 3 } }, ParseUtil.FlipArray(grid, false));
    }

    [Fact]
    public void A_matrix_comes_apart()
    {
        Rotation turn = Rotation.Euler(20, 130, 40);
        // The three scales differ, so a rotation read without dividing them out would come out
        // skewed.
        Matrix matrix = Matrix.Pose(new Vector3(1, 2, 3), turn, new Vector3(2, 3, 4));
        Assert.Equal(new Vector3(1, 2, 3), ParseUtil.GetPosByMatrix(matrix));
        Assert.True(Rotation.Angle(turn, ParseUtil.GetQuaByMatrix(matrix)) < 0.1f);
        Assert.True((ParseUtil.GetScaleByMatrix(matrix) - new Vector3(2, 3, 4)).magnitude < 0.001f);
    }

    [Fact]
    public void Bodies_are_enciphered_with_the_settings_of_the_build()
    {
        // Key and vector are read from the settings, so they must be set before the first call.
        Settings.Use("app_body_key", "0123456789abcdef0123456789abcdef");
        Settings.Use("app_body_vector", "fedcba9876543210");
        byte[] body = Encoding.UTF8.GetBytes("{\"gold\":5}"), sent = ParseUtil.AESEncrypt(body);
        Assert.Equal("zsS+5pgcao20vtGZCPe8CQ==", Encoding.UTF8.GetString(sent));
        Assert.Equal(body, ParseUtil.AESDecipher(sent));
        // Empty input stays empty in both directions, with no padding block made for it.
        Assert.Empty(ParseUtil.AESEncrypt([]));
        Assert.Empty(ParseUtil.AESDecipher([]));
    }
}
