/*
 * Checks that joining meshes turns normals and tangents with each part's own matrix.
 */
namespace Engine.Tests;

public class MeshSumTests
{
    [Fact]
    public void Joined_meshes_keep_the_directions_of_each()
    {
        var bent = new Mesh { vertices = [Vector3.zero], normals = [Vector3.up], tangents = [new Vector4(0, 0, 1, -1)] };
        var both = new Mesh();
        both.CombineMeshes([(bent, 0, Matrix.Rotate(Rotation.Euler(0, 90, 0))), (new Mesh { vertices = [Vector3.one] }, 0, Matrix.identity)]);
        // The second mesh has no tangents, yet its point gets a place.
        Assert.Equal(2, both.tangents.Length);
        // A quarter turn about y takes z to x; w stays -1.
        Assert.True(both.tangents[0] == new Vector4(1, 0, 0, -1), "" + both.tangents[0]);
        Assert.True(both.normals[0] == Vector3.up);
    }
}
