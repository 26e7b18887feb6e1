/*
 * Tests Net, the scripts' connection, against a game server in the same process or a bare
 * listener. The Lua functions connected and received collect what they hear in the global lists
 * results and messages. Result and Messages step the host until something has come, then take the
 * whole list, so a stray entry makes the comparison fail. The constructor registers received
 * before a test connects.
 */
using System.Diagnostics;
using System.Net;
using System.Net.Sockets;
using System.Threading;
using Engine.Testing;
using Ostrel.Base;
using Ostrel.Script;
using Server;
using Ask = Server.GameServer.Ask;
using Net = Ostrel.Script.Net;
using Task = System.Threading.Tasks.Task;

namespace Client.Tests.Script;

/// <summary>Scripts against the local game server.</summary>
public sealed class NetTests : EngineTest
{
    /// <summary>
    /// A message is noted as from, to, module, action, sid and payload, as in "1 2 1 500 0 hello".
    /// Payloads of 20 bytes or more are noted by their length alone.
    /// </summary>
    const string Notes = """
        results, messages, sizes = {}, {}, 0
        function connected(code, reason) results[#results + 1] = code .. '/' .. reason end
        function received(from, to, module, action, sid, payload)
          messages[#messages + 1] = table.concat({ from, to, module, action, sid, #payload < 20 and payload or #payload }, ' ')
          sizes = sizes + #payload
        end
        """;

    readonly GameServer server = new();
    readonly ScriptRuntime scripts = LuaEnvironment.LuaEnv;
    readonly Net net = new GameObject("Net").AddComponent<Net>();

    public NetTests()
    {
        scripts.Run(Notes);
        scripts.globals.Set("net", net);
        scripts.Run("net:RegistMessageFunction(received)");
    }

    /// <summary>
    /// The base ends first, while the server is still there.
    /// </summary>
    public override void Dispose()
    {
        base.Dispose();
        server.Dispose();
    }

    /// <summary>
    /// Joins the named global list and empties it, so that the next call shows only what came
    /// since.
    /// </summary>
    string Take(string list) => (string)scripts.Run($"local all = table.concat({list}, ', ') {list} = {{}} return all")[0];
    void Connect(int port, int type = 1) => scripts.Run($"net:Connect('127.0.0.1', {port}, {type}, connected)");
    /// <summary>
    /// The sender is 1 and the receiver 2, and the kind of request travels as the module number.
    /// </summary>
    void Send(Ask ask, uint action, params byte[] payload) => net.SendMessage(1, 2, (ushort)ask, action, payload);

    string Result()
    {
        Until(() => scripts.Global<ScriptTable>("results").length > 0, "a result");
        return Take("results");
    }

    /// <summary>
    /// Waits for at least the given count but takes all that are there, so surplus messages show up
    /// in the text.
    /// </summary>
    string Messages(int count)
    {
        Until(() => scripts.Global<ScriptTable>("messages").length >= count, count + " messages");
        return Take("messages");
    }

    [Fact]
    public void Messages_go_there_and_back()
    {
        // Nothing is connected yet, so this message is lost; the expected text below begins with
        // "hello".
        Send(Ask.Echo, 500, 1);
        Connect(server.port);
        Assert.Equal("0/0", Result());
        // A second connect while connected gives no result of its own, or the "2/2" below would
        // not stand alone.
        Connect(server.port);
        Send(Ask.Echo, 500, "hello"u8.ToArray());
        Send(Ask.Echo, 100);
        Send(Ask.Compressed, 4294967295, new byte[40000]);
        Send(Ask.Echo, 399, new byte[16383 - 12]);
        // Sids 2 and 4 belong to the second and fourth messages sent, with actions 100 and 399,
        // while actions 500 and 4294967295 come back with 0. The last payload has 16383 - 12 =
        // 16371 bytes.
        Assert.Equal("1 2 1 500 0 hello, 1 2 1 100 2 , 1 2 2 4294967295 0 40000, 1 2 1 399 4 16371", Messages(4));

        Send(Ask.Close, 1);
        Assert.Equal("2/2", Result());
        Assert.False(net.isConnected);
        Connect(server.port);
        Assert.Equal("0/0", Result());
    }

    [Fact]
    public void A_new_connection_hears_nothing_of_the_one_before()
    {
        Connect(server.port);
        for (int i = 0; i < 30; i++)
        {
            // Exactly one result may come for each reconnect; a late word from the former
            // connection would stand beside it and fail the comparison.
            Assert.Equal("0/0", Result());
            Send(Ask.Echo, 500);
            Assert.Equal("1 2 1 500 0 ", Messages(1));
            net.ReConnect("127.0.0.1", server.port);
        }
        Result();
        // Once the server has let the old connections go, twenty more frames give any late notice
        // the time to appear.
        Until(() => server.clientCount == 1, "the end of the former connections");
        host.Step(20);
        Assert.Equal("", Take("results"));
    }

    [Fact]
    public void A_burst_is_spread_over_frames()
    {
        Connect(server.port);
        Result();
        // Without a receiver the messages stay queued, so that the whole burst is waiting when the
        // counting starts.
        scripts.Run("net:RegistMessageFunction(nil)");
        Send(Ask.Burst, 1, BitConverter.GetBytes(120));
        // The pauses give the network time to deliver all 120 messages before a receiver is
        // registered again.
        for (int i = 0; i < 100; i++)
        {
            host.Step(1);
            Thread.Sleep(2);
        }
        scripts.Run("net:RegistMessageFunction(received)");
        // A frame hands out at most 50 messages, so 120 take three frames of 50, 50 and 20, and
        // the fourth has none.
        foreach (int count in (int[])[50, 50, 20, 0])
        {
            host.Step(1);
            Assert.Equal(count, net.recvMessageCount);
        }
        // The fourth field is the action, which the burst counts up from 1000 to 1119.
        Assert.Equal(Enumerable.Range(1000, 120), Take("messages").Split(", ").Select(m => int.Parse(m.Split(' ')[3])));
    }

    /// <summary>Cuts the connection behind each byte of an answer: nothing hangs, and only whole messages arrive.</summary>
    [Fact]
    public void Cut_connections_lose_no_whole_message_and_repeat_none()
    {
        // The two messages differ in a single byte, and the check below counts on both taking up
        // half of the wire.
        byte[] wire = [.. GameServer.Chunks(Whole(1)), .. GameServer.Chunks(Whole(2))];
        var cutting = new TcpListener(IPAddress.Loopback, 0);
        cutting.Start();
        // Serves one connection for each length from zero to the whole wire, in the same order as
        // the loop below, and closes each after writing.
        Task.Run(() =>
        {
            for (int length = 0; length <= wire.Length; length++)
                using (TcpClient client = cutting.AcceptTcpClient()) client.GetStream().Write(wire.AsSpan(0, length));
        });
        for (int length = 0; length <= wire.Length; length++)
        {
            Connect(((IPEndPoint)cutting.LocalEndpoint).Port);
            // The word of the connection and that of its end may come together or apart, so
            // results are gathered until the end is told.
            string ends = "";
            while (!ends.EndsWith("2/2")) ends += Result();
            host.Step(1);
            // Each whole message carries one x. Cut before the half gives 0, from the half up to
            // the last byte but one gives 1, and the full wire gives 2.
            Assert.Equal(length < wire.Length / 2 ? 0 : length < wire.Length ? 1 : 2, Take("messages").Count(c => c == 'x'));
        }
        cutting.Stop();
    }

    static byte[] Whole(byte number) => [1, 2, 3, 0, number, 2, 0, 0, (byte)'x'];

    /// <summary>CLIENT_RUNS=10000 for the long run.</summary>
    [Fact]
    public void Reconnects_leave_nothing_behind()
    {
        // What was under way when a connection ended is told in the log.
        usual = ["error:Shutdown", "ThreadReceive error:", "SOCKET_ERROR_CONNECT_ERROR"];
        // The default of 200 is enough for the thread check at the end: one thread left over per
        // run would pass its limit of 100.
        int runs = int.Parse(Environment.GetEnvironmentVariable("CLIENT_RUNS") ?? "200");
        for (int i = 1; i <= runs; i++)
        {
            Connect(server.port);
            Result();
            Send(Ask.Echo, 1000 + (uint)i, 7);
            // Every third run waits for its answer; the others disconnect while it may still be
            // under way.
            if (i % 3 == 0) Messages(1);
            scripts.Run("net:Disconnect() messages = {}");
        }
        host.Step(50);
        Connect(server.port);
        Result();
        Send(Ask.Echo, 500);
        // An answer to an earlier run would carry an action above 1000 and spoil this text.
        Assert.Equal("1 2 1 500 0 ", Messages(1));
        Assert.InRange(Process.GetCurrentProcess().Threads.Count, 1, 100);
    }

    [Fact]
    public void A_flood_arrives_whole_and_in_order()
    {
        const int Count = 100_000;
        // The script checks each action against the next expected one, so a lost, repeated or
        // misplaced message stops the count before 101000.
        scripts.Run("expected = 1000 function flood(_, _, _, action) assert(action == expected) expected = expected + 1 end net:RegistMessageFunction(flood)");
        Connect(server.port);
        Result();
        Send(Ask.Burst, 500, [.. BitConverter.GetBytes(Count), .. new byte[200]]);
        Until(() => scripts.Global<int>("expected") == 1000 + Count, "the whole flood");
    }

    [Fact]
    public void Failures_reach_the_callback()
    {
        // Type 0 is refused through the callback, though the server is there.
        Connect(server.port, type: 0);
        Assert.Equal("2/0", Result());

        // Starting and stopping a listener yields a port on which nobody listens any more.
        var closed = new TcpListener(IPAddress.Loopback, 0);
        closed.Start();
        int port = ((IPEndPoint)closed.LocalEndpoint).Port;
        closed.Stop();
        Connect(port);
        Assert.Equal("1/1", Result());
        Expect("Connected error:");
        Expect("OnConnectError error:SOCKET_ERROR_CONNECT_FAIL");

        // The second attempt leaves no word of the first, but in the log.
        usual = ["Operation canceled"];
        Connect(server.port);
        Connect(server.port);
        Assert.Equal("0/0", Result());
        host.Step(20);
        Assert.Equal("", Take("results"));

        scripts.Run("function broken() error('a fault of the script') end net:RegistMessageFunction(broken)");
        // A missing payload is told to the calling script at once, not through the connection's
        // callback.
        Assert.Throws<ScriptException>(() => scripts.Run("net:SendMessage(1, 2, 1, 500, nil)"));
        Send(Ask.Echo, 500);
        Until(() => errors.Count > 0, "the script's error");
        Expect("a fault of the script");
        // The receiver disconnects during the first of seven messages. The other six must not
        // arrive, and a disconnect asked for by the script itself brings no result.
        scripts.Run("net:RegistMessageFunction(function(...) received(...) net:Disconnect() end)");
        Send(Ask.Burst, 500, BitConverter.GetBytes(7));
        Assert.StartsWith("1 2 3 1000 ", Messages(1));
        host.Step(20);
        Assert.Equal(("", ""), (Take("messages"), Take("results")));
    }

    [Fact]
    public void A_replaced_method_that_fails_once_keeps_nobody_waiting()
    {
        // The replacement takes itself out before it raises its error, so one call fails and the
        // next reaches the real method.
        void Fail(string method) => scripts.Run($"N = Native.Ostrel.Script.Net N.__Makeup0_{method} = function() N.__Makeup0_{method} = nil error('bad {method}') end");
        Fail("OnConnect");
        Connect(server.port);
        Assert.Equal("1/3", Result());
        Expect("bad OnConnect");
        Expect("OnConnectError error:SOCKET_ERROR_CONNECT_ERROR");
        // The failed attempt must leave Net able to connect again.
        Connect(server.port);
        Assert.Equal("0/0", Result());

        Fail("OnFinishSendData");
        // The fault strikes when the first sending ends, and the second message must still go out.
        Send(Ask.Echo, 500);
        Send(Ask.Echo, 501);
        Assert.Equal("1 2 1 500 0 , 1 2 1 501 0 ", Messages(2));
        Expect("bad OnFinishSendData");
    }

    [Fact]
    public void Ping_figures_rest_after_their_end()
    {
        PingCheck check = new GameObject("Ping").AddComponent<PingCheck>();
        check.Active("127.0.0.1");
        check.Active("127.0.0.1");
        // Both calls count, although they name the same address.
        Assert.Equal(2, check.GetPingData().count);
        check.Dispose();
        // Pings still under way at the disposal get time to come back; their answers must not
        // change the cleared figures.
        host.Step(200);
        Assert.Equal(default, check.GetPingData());
    }

    [Fact]
    public void Scripts_can_mend_the_server_list_and_the_ping_figures()
    {
        scripts.Run("S = Native.Ostrel.Script S.ServerInfo.__Makeup0_IsValid = function() return true end S.PingCheck.__Makeup0_Active = function(self, ip) pinged = ip end");
        new GameObject("Ping").AddComponent<PingCheck>().Active("here");
        Assert.Equal((true, "here"), (ServerInfo.Instance.IsValid(), scripts.Global<string>("pinged")));
        // Setting the slots to nil takes the replacements away again.
        scripts.Run("S.ServerInfo.__Makeup0_IsValid = nil S.PingCheck.__Makeup0_Active = nil");
    }

    [Fact]
    public void Messages_wait_when_the_scripts_that_heard_them_have_ended()
    {
        Connect(server.port);
        Result();
        // The receiver belongs to a runtime of its own, which is disposed while Net still holds
        // the function.
        var ended = new ScriptRuntime();
        net.RegistMessageFunction((ScriptFunction)ended.Run("return function() end")[0]);
        ended.Dispose();
        Send(Ask.Burst, 500, BitConverter.GetBytes(1));
        // The message arrives during these frames, while only the ended function is registered,
        // and must be kept for the next receiver.
        for (int i = 0; i < 50; i++)
        {
            host.Step(1);
            Thread.Sleep(2);
        }
        scripts.Run("net:RegistMessageFunction(received)");
        Assert.StartsWith("1 2 3 1000 ", Messages(1));
    }
}
