using System;
using System.IO;
using Engine.Testing;
using Gallery;
using Packer;

namespace Tools.Tests.Kit;

public class ArtGalleryTests() : EngineTest(new HostOptions { installFolder = Install })
{
    static readonly string Install = Pack(Directory.CreateTempSubdirectory("art-").FullName);

    static string Pack(string folder)
    {
        string root = AppContext.BaseDirectory;
        while (!Directory.Exists(root + "/content/art")) root = Path.GetDirectoryName(root);
        var packer = new ContentPacker(root + "/content", folder);
        Assert.True(packer.Pack(), string.Join("\n", packer.Faults));
        return folder;
    }

    [Fact]
    public void The_gallery_finds_every_piece_of_the_kit()
    {
        Demo.Open<ArtGallery>();
        host.Step(60);
        Assert.Empty(warnings);
        // Figures take the same clips, so their bones keep these names.
        GameObject figure = GameObject.Find("Figure");
        foreach (string bone in (string[])["hips/chest/head", "hips/chest/arm_left/forearm_left/hand_left", "hips/leg_right/shin_right/foot_right"])
            Assert.NotNull(figure.transform.Find(bone));
        Assert.All(FindObjects<MeshRenderer>(), r => Assert.True(r.sharedMesh.vertexCount > 0 && r.sharedMaterial != null, r.name));
        Assert.All(FindObjects<SpriteRenderer>(), r => Assert.NotNull(r.sprite));
    }

    public override void Dispose()
    {
        base.Dispose();
        Directory.Delete(Install, true);
    }
}
