/*
 * Checks how a battle node sizes the card on it, how a boss changes the node's tap box, and which
 * points count as inside a triangle. The first two tests build their objects with the inherited
 * Model and Node, attach a card and read the scale or box that results. The boss test also fills
 * the static BattlePlayer.Instance and clears it in the end, since it would outlast the test.
 */
using Ostrel.Battle;

namespace Battle.Tests;

public class ActorNodeTests : ActorTest
{
    [Theory]
    [InlineData(4, 1.56f)]
    [InlineData(7, 1.2f)]
    [InlineData(12, 1.2f)]
    public void The_row_says_how_large_a_card_is(int order, float size)
    {
        Card card = Model(1.2f);
        card.config.anchor = new Vector3(0, 2, 1);
        // For order 4 the model's 1.2 times 1.3 gives 1.56; orders 7 and 12 get the factor 1.
        card.layerScale = [1, 1, 1.3f, 1.3f];
        BattleActorNode node = Node(order, new Vector3(5, 0, 0));
        node.AttachActor(card.gameObject, false, false);
        Assert.Equal(size, card.transform.lossyScale.x, 4);
        Assert.True(new Vector3(5, 2 * size, size) == card.GetAnchorPoint(null));
        // Beyond the stage the last row counts.
        card.SetupTransform(default, node.transform, 13);
        Assert.Equal(size, card.transform.lossyScale.x, 4);
    }

    [Fact]
    public void A_boss_has_a_larger_tap_area_only_while_it_is_there()
    {
        BattlePlayer.Instance = new GameObject("Player").AddComponent<BattlePlayer>();
        try
        {
            BattleActorNode node = Node(10, isBoss: true);
            var box = node.gameObject.AddComponent<BoxCollider>();
            (box.center, box.size) = (new Vector3(0, 1, 0), Vector3.one * 2);
            // Repeated so that a scale which piled up from battle to battle would show.
            for (int battle = 0; battle < 3; battle++)
            {
                node.AttachActor(Model(2).gameObject, false, false);
                float scale = 2 * BattlePlayer.Instance.bossScale;
                Assert.Equal((new Vector3(0, scale, 0), Vector3.one * 2 * scale), (box.center, box.size));
                node.DettachActor();
            }
            node.role.isBoss = false;
            node.AttachActor(Model(2).gameObject, false, false);
            // The model is as large as before, but without a boss the box has its first measures.
            Assert.Equal((new Vector3(0, 1, 0), Vector3.one * 2), (box.center, box.size));
        }
        finally { BattlePlayer.Instance = null; }
    }

    [Theory]
    [InlineData(0, 0, true)]
    [InlineData(2, 0, true)]
    [InlineData(1, 1, true)]
    [InlineData(3, 3, false)]
    [InlineData(-0.1f, 1, false)]
    public void Edges_belong_to_a_triangle(float x, float y, bool inside)
    {
        // The slanting edge is x + y = 4, so (3, 3) lies beyond it and (2, 0) on the lower edge.
        Vector2 a = new(0, 0), b = new(4, 0), c = new(0, 4);
        // Both orders of the corners must agree.
        Assert.Equal((inside, inside), (BattleActorNode.PointInTriangle(new(x, y), a, b, c), BattleActorNode.PointInTriangle(new(x, y), c, b, a)));
    }
}
