/*
 * Checks the chunks in which drawn things are kept as parallel arrays. Sprites are made as
 * ordinary components and reach their chunks when the host steps; the entity test calls the
 * manager directly instead. One test takes apart the matrix into which a sprite's look is packed.
 * Removal fills the gap with the last element, so an index is good only until something leaves the
 * chunk, and the entity indexer has to be kept in step.
 */
using Entities;
using GPUAnimationBaker.Engine;

namespace Map.Tests;

/// <summary>Drawn things that live as plain data: sprites, animated meshes and their places.</summary>
public class ChunkTests : MapTest
{
    readonly Picture picture = new(1024, 512), other = new(64, 64);

    SpriteRenderBehaviour Sprite(string name)
    {
        var one = new GameObject(name).AddComponent<SpriteRenderBehaviour>();
        one.sprite = new Sprite(picture, new Rect(256, 0, 100, 50), new Vector2(0.5f, 0));
        return one;
    }

    [Fact]
    public void Sprites_come_and_go_and_their_chunks_are_used_again()
    {
        System<SpriteMeshSytem>();
        System<RenderMeshSystem>();
        SpriteRenderBehaviour first = Sprite("first"), second = Sprite("second"), empty = new GameObject("empty").AddComponent<SpriteRenderBehaviour>();
        first.transform.position = new Vector3(5, 0, 7);
        // The object without a sprite gets no entity.
        host.Step(2);
        List<SpriteMeshChunk> chunks = world.entityManager.spriteMeshChunkList;
        Assert.Equal((2, default(Entity)), (chunks.Count, empty.entity));
        // Its pivot stands on the object; the picture is a metre wide.
        Assert.Equal(new Vector3(4.5f, 0, 7), chunks[0].localToWorldArr[0].position);

        // The change of picture and the disabling take effect in the next frame. The emptied chunk
        // stays in the list with count 0, and the third sprite goes into it, so there are still
        // two chunks.
        second.sprite = new Sprite(other, new Rect(0, 0, 64, 64), Vector2.zero);
        first.enabled = false;
        host.Step();
        Assert.Equal((0, 1, (Texture)other), (chunks[0].count, chunks[1].count, chunks[1].material.mainTexture));
        Sprite("third");
        host.Step();
        Assert.Equal((2, 1), (chunks.Count, chunks[0].count));
        // The world goes first on purpose: a sprite must be able to leave after its world is gone.
        DestroyNow(world);
        DestroyNow(second);
    }

    [Fact]
    public void What_a_sprite_looks_like_travels_in_its_matrix()
    {
        var sprite = new GpuSpriteRenderData
        {
            color = new Color(1, 0.5f, 0, 1), flip = new Vector2Int(1, 0), drawMode = 1, spriteTextureWidth = 1024, spriteTextureHeight = 512, spritePixelsPerUnit = 100,
            spriteRectWidth = 512, spriteRectHeight = 512, spriteTextureRect = new Rect(256, 0, 512, 512), tileSize = new Vector2(2.5f, 1), animationSpeed = new Vector4(20, float.NaN, -1, 1),
        };
        SpriteMeshSytem.Place(sprite, Matrix.identity, out Matrix placed);
        // Compared as bits, since the floats are mere carriers. Colour 0.5 becomes 127 (7F), the
        // width 512 / 1024 becomes 8191 of 16383, the left edge 256 / 1024 becomes 16383 of 65535,
        // and tile size 2.5 becomes 250.
        Assert.Equal([0xFF7F00FF, 1u << 30 | 1u << 29 | 8191u << 14 | 16383, 16383u << 16, 250u << 15 | 100, 127u << 24 | 127u << 16 | 12],
            new[] { placed.m30, placed.m31, placed.m22, placed.m32, placed.m33 }.Select(BitConverter.SingleToUInt32Bits));
    }

    [Fact]
    public void The_last_one_of_a_chunk_takes_the_place_of_the_one_that_leaves()
    {
        EntityManager manager = world.entityManager;
        var mesh = new Mesh();
        Entity[] animators = [.. Enumerable.Range(0, 9).Select(i => manager.CreateGpuAnimatorEntity(1, [new GpuAnimationData { nbrOfFramesPerSample = 2 }], default, new GpuAnimatorControl { animationID = i }))];
        Entity[] meshes = [.. animators.Select((a, i) => manager.CreateSkinMeshEntity(7, a, new GameObject("" + i).transform, mesh, [], 0))];
        SkinMeshChunk chunk = Assert.Single(manager.skinMeshChunkList);
        Assert.Equal((16, 16), (chunk.capacity, manager.animationChunk.capacity));
        manager.DestoryEntity(meshes[0]);
        // Destroying an entity twice must not remove another: the count goes from 9 to 8, not 7.
        manager.DestoryEntity(meshes[0]);
        // Entity 8 has moved to index 0 in the arrays, the transform list and the indexer
        // together.
        Assert.Equal((8, animators[8], "8", 0), (chunk.count, chunk.animatorEntityArr[0], chunk.transformAccessArray.Get(0).name, manager.entityIndexer.GetItem(meshes[8]).arrayIndex));
        manager.DestoryEntity(animators[2]);
        // The same holds for animators: number 8 now stands in place 2.
        Assert.Equal((8, 8), (manager.animationChunk.count, manager.animationChunk.animatorControlArr[2].animationID));
    }
}
