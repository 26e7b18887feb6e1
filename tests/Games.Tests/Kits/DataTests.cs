/*
 * Checks how a pooled data object is loaded from, and saved to, the text a client keeps. The
 * nested class plays that client through one static string, so each case sets the string and
 * clears the pool before the first Get. Refused text leads to level 5 through the result callback.
 */
using Engine.Testing;
using RiveraDazo.Kits;

namespace Games.Tests.Kits;

public class DataTests : EngineTest
{
    static string kept;

    [Serializable]
    class Battle : ISerializableData
    {
        public int level;
        protected override string received => kept;
        protected override void Send(string text) => kept = text;
        public override void Init() => level = 1;
        public override void OnDeserializeResult(bool isSuccess)
        {
            if (!isSuccess) level = 5;
        }
    }

    [Theory]
    [InlineData("", 5)]
    [InlineData("{#_dataVersion#:20210716,#level#:8}", 8)]
    [InlineData("{#_dataVersion#:1,#level#:8}", 5)]
    [InlineData("{#_dataVersion#:20210716,#level#", 5)]
    public void A_game_begins_with_what_the_client_kept(string text, int level)
    {
        kept = text;
        RirizidOriduv.DataPool.Clear();
        var battle = RirizidOriduv.DataPool.Get<Battle>();
        Assert.Equal(level, battle.level);

        battle.level = 9;
        RirizidOriduv.DataPool.CheckSerialize();
        Assert.Equal(text, kept);
        // A changed field alone sends nothing; with this flag set, the next CheckSerialize writes
        // level 9.
        battle.IsDataDirty = true;
        RirizidOriduv.DataPool.CheckSerialize();
        Assert.Equal("{#_dataVersion#:20210716,#level#:9}", kept);
        Assert.Same(battle, RirizidOriduv.DataPool.Get<Battle>());
    }
}
