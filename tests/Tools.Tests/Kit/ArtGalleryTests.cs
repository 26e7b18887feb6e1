/*
 * Opens the gallery for 60 frames and checks that no warning came, that the figure has its bones,
 * and that what is drawn has a mesh with a material, or a sprite.
 */
using Engine.Testing;
using Gallery;
using Packer;

namespace Tools.Tests.Kit;

public class ArtGalleryTests() : EngineTest(new HostOptions { installFolder = ProjectContent.InstallFolder })
{
    [Fact]
    public void The_gallery_finds_every_piece_of_the_kit()
    {
        Demo.Open<ArtGallery>();
        host.Step(60);
        Assert.Empty(warnings);
        // Figures take the same clips, so their bones keep these names.
        GameObject figure = GameObject.Find("Figure");
        // Find takes a path from parent to child, so a bone hung elsewhere fails too.
        foreach (string bone in (string[])["hips/chest/head", "hips/chest/arm_left/forearm_left/hand_left", "hips/leg_right/shin_right/foot_right"])
            Assert.NotNull(figure.transform.Find(bone));
        Assert.All(FindObjects<MeshRenderer>(), r => Assert.True(r.sharedMesh.vertexCount > 0 && r.sharedMaterial != null, r.name));
        Assert.All(FindObjects<SpriteRenderer>(), r => Assert.NotNull(r.sprite));
    }
}
