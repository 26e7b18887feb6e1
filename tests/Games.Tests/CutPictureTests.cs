/*
 * Checks how the areas of a cut picture become percentages, how a plane cuts a mesh, and which
 * strokes make a cut. CutPictureTests builds its manager, picture and camera by hand: Picture
 * hangs a mesh under the manager's meshObjParent, and the pieces of a cut are read from the
 * manager's splitList. CutPicturePlayTests makes one stroke in the whole client instead.
 */
using CutPicture;
using Engine.Testing;

namespace Games.Tests;

public class CutPictureTests : EngineTest
{
    /// <summary>
    /// The texts AreaShares.Fault is expected to return, for a wrong number of pieces and for areas
    /// too far apart; null means no fault.
    /// </summary>
    const string WrongCount = "块数不符合要求！", Unfair = "面积差距太大了！";

    readonly SpiltManager manager = new GameObject("manager").AddComponent<SpiltManager>();

    public CutPictureTests()
    {
        manager.meshObjParent = new GameObject("pieces").transform;
        manager.guidDlg = new GameObject("guide");
    }

    /// <summary>
    /// Fairness is measured from the equal share: of two pieces, 45 and 55 are 5 away from 50 and
    /// pass, 44 and 56 are 6 away and fail. Three pieces where two are wanted give the wrong count,
    /// though 25, 25 and 50 are uneven as well. Equal areas aren't perfect when rounding parts
    /// them, as in 34, 33, 33.
    /// </summary>
    [Theory]
    [InlineData(new[] { 1f, 1, 1 }, new[] { 34, 33, 33 }, 3, null, false)]
    [InlineData(new[] { 1f, 1 }, new[] { 50, 50 }, 2, null, true)]
    [InlineData(new[] { 0.29f, 0.24f, 0.23f, 0.24f }, new[] { 29, 24, 23, 24 }, 4, null, false)]
    [InlineData(new[] { 45f, 55 }, new[] { 45, 55 }, 2, null, false)]
    [InlineData(new[] { 44f, 56 }, new[] { 44, 56 }, 2, Unfair, false)]
    [InlineData(new[] { 1f, 1, 2 }, new[] { 25, 25, 50 }, 2, WrongCount, false)]
    // Each is 12.5 %, which would be rounded up eight times.
    [InlineData(new[] { 1f, 1, 1, 1, 1, 1, 1, 1 }, new[] { 12, 12, 12, 12, 13, 13, 13, 13 }, 8, null, false)]
    public void Shares_add_up_to_100_and_are_fair_within_5(float[] areas, int[] shares, int wanted, string fault, bool isPerfect)
    {
        int[] found = AreaShares.Percents(areas, areas.Sum());
        Assert.Equal(shares, found);
        Assert.Equal(fault, AreaShares.Fault(found, wanted));
        // Perfection is only asked of a fair cut, so isPerfect means nothing in rows with a fault.
        if (fault is null) Assert.Equal(isPerfect, AreaShares.ArePerfect(found));
    }

    /// <summary>A square of 2 x 2 metres in two triangles, or the lower right one alone.</summary>
    SplitObject Picture(bool isWhole = true)
    {
        // The corners run lower left, upper right, lower right, upper left, so 0, 1, 2 is the
        // lower right triangle and 0, 3, 1 the upper left.
        var shown = new GameObject("picture").AddComponent<MeshRenderer>();
        shown.transform.SetParent(manager.meshObjParent);
        shown.sharedMesh = new Mesh
        {
            vertices = [new(-1, -1), new(1, 1), new(1, -1), new(-1, 1)],
            uv = [new(0, 0), new(1, 1), new(1, 0), new(0, 1)],
            normals = [Vector3.up, Vector3.up, Vector3.up, Vector3.up],
            tangents = new Vector4[4],
            triangles = isWhole ? [0, 1, 2, 0, 3, 1] : [0, 1, 2],
        };
        shown.gameObject.AddComponent<MeshCollider>().mesh = shown.sharedMesh;
        return shown.gameObject.AddComponent<SplitObject>();
    }

    /// <summary>
    /// The cut at x = -0.5 takes a strip of 0.5 x 2 = 1 off the square's 4. Off the triangle's 2 it
    /// takes a corner of 0.5 x 0.5 / 2 = 0.125.
    /// </summary>
    [Theory]
    [InlineData(true, 1, 3)]
    [InlineData(false, 0.125f, 1.875f)]
    public void Halves_slide_apart_and_can_be_cut_again(bool isWhole, float low, float high)
    {
        SplitObject picture = Picture(isWhole);
        manager.normal = Vector3.right;
        picture.Split(new Plane(Vector3.right, new Vector3(-0.5f, 0, 0)));
        // Too few points for a cap.
        if (!isWhole) Expect("另外一边");
        // A copy, because the second cut changes splitList: in the end its areas add up to
        // halves[1] alone, without the first half.
        SplitObject[] halves = [.. manager.splitList];
        Assert.Equal([low, high], halves.Select(half => half.area), (a, b) => MathF.Abs(a - b) < 0.001f);
        // The sum is finite only if both coordinates are, so one check finds a bad value in
        // either.
        Assert.All(halves.SelectMany(half => half.MeshInfo.uvs), uv => Assert.True(float.IsFinite(uv.x + uv.y)));

        manager.PlayMeshMove();
        host.Step(30);
        // The variable still holds its reference; comparing equal to null means that the engine
        // has destroyed the object.
        Assert.True(picture == null);
        Assert.InRange(halves[0].transform.position.x, -0.2f, -0.15f);
        Assert.InRange(halves[1].transform.position.x, 0.15f, 0.2f);

        halves[1].Split(new Plane(Vector3.up, Vector3.zero));
        Assert.Equal(high, manager.splitList.Sum(half => half.area), 0.001f);
    }

    [Theory]
    [InlineData(100, 900, 1000, 900, 1)]
    [InlineData(100, 900, 540, 960, 0)]     // ends on the picture
    [InlineData(540, 960, 1000, 900, 0)]    // begins there
    [InlineData(100, 100, 1000, 100, 0)]    // passes by
    [InlineData(100, 900, 105, 905, 0)]     // a touch
    public void A_stroke_cuts_from_edge_to_edge(float fromX, float fromY, float toX, float toY, int cuts)
    {
        Picture();
        // An orthographic size of 5 shows ten metres from bottom to top, so the picture of two
        // leaves room for strokes to begin and end beside it.
        var camera = new GameObject("camera").AddComponent<Camera>();
        (camera.orthographic, camera.orthographicSize, camera.transform.position) = (true, 5, new Vector3(0, 0, -10));
        var input = camera.gameObject.AddComponent<SplitInput>();
        input.raySpace = 0.02f;
        input.CheckLineIsOk(new Vector3(fromX, fromY), new Vector3(toX, toY));
        Assert.Equal(cuts, input.lineCount);
        host.Step();
        // A cut puts two pieces in the place of one, hence 1 + cuts.
        Assert.Equal(1 + cuts, manager.meshObjParent.childCount);
    }
}

public class CutPicturePlayTests : ClientTest
{
    [Fact]
    public void A_stroke_may_end_close_beside_the_cake()
    {
        Open("cutpicture", 15);
        host.Step(30);
        // If the end of this stroke counted as lying on the cake, nothing would be cut and a
        // single piece would remain.
        hand.Drag(new Vector2(540, 1420), new Vector2(540, 656));
        host.Step(2);
        Assert.Equal(2, SpiltManager.instance.meshObjParent.childCount);
    }
}
