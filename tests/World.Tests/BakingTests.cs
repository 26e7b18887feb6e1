/*
 * Compares a baked table of vertex positions with the same figure posed by its ordinary clip. The
 * figure, clip list, table and clip are read from the installed content through Load. The test
 * finds the table row for one frame, poses the figure at that moment, bakes its mesh and measures
 * the farthest vertex.
 */
using Engine.Testing;

namespace Map.Tests;

/// <summary>The tables that shaders pose crowds with say the same as the actors' own clips.</summary>
public class BakingTests() : EngineTest(new HostOptions { installFolder = Packer.ProjectContent.InstallFolder })
{
    // Opens the bundle at the path and takes from it the asset named like the file, without folder
    // or extension.
    static T Load<T>(string path) where T : EngineObject => Bundle.Open(Ostrel.Base.BaseLoader.GetStreamingAssetsPath() + path).Load<T>(System.IO.Path.GetFileNameWithoutExtension(path));

    [Fact]
    public void Baked_points_lie_where_the_bones_take_them()
    {
        GameObject figure = Copy(Load<GameObject>("art/crowds/bram/skin.prefab"));
        SkinnedMeshRenderer skin = figure.GetComponentInChildren<SkinnedMeshRenderer>();
        AnimationInfo[] infos = Load<GPUAnimConfiguration>("art/crowds/bram/clips.asset").animationInfos;
        AnimationInfo attack = infos.Single(clip => clip.name == "Attack");
        // Points are written for every second frame.
        int row = infos.TakeWhile(clip => clip != attack).Sum(clip => clip.frameCount / 2 + 1) + 12 / 2;
        var points = Load<NumberPicture>("art/crowds/bram/points.numbers");
        Load<Clip>("art/heroes/bram/attack.anim").Sample(figure, 12 / attack.frameRate);
        var posed = new Mesh();
        skin.BakeMesh(posed);
        // The table has one column per vertex, so its width must match before points are compared
        // by index.
        Assert.Equal(points.width, posed.vertexCount);
        Vector3[] wanted = posed.vertices;
        float farthest = Enumerable.Range(0, points.width).Max(i => Vector3.Distance(wanted[i], points.raw[row * points.width + i]));
        Assert.InRange(farthest, 0, 0.02f);
    }
}
