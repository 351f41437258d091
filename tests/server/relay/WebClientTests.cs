/*
 * Runs the relay against the JavaScript client of Socket.IO in a node process. Run feeds a script
 * to node and returns its exit code and output; it serves first to probe whether the package is
 * there and then for the real exchange. The script joins, sends 200 broadcasts and leaves without
 * waiting in between, then prints all it heard. The test compares that print line by line, so a
 * lost, doubled or swapped message fails it.
 */
using System.Diagnostics;

namespace Tests;

public class WebClientTests : Running
{
    /// <summary>
    /// With the script read from standard input, argv[1] is the dash and the arguments begin at
    /// argv[2]: first the server's address, then the session id. The room is written out here, so
    /// it has to be the one that Meet returns.
    /// </summary>
    const string Script = """
        const { io } = require("socket.io-client");
        const socket = io(process.argv[2] + "/trellis", { path: "/socket.io/", transports: ["websocket"], rejectUnauthorized: false });
        const custom_headers = { Cookie: "PHPSESSID=" + process.argv[3] };
        const request = (room, more) => JSON.stringify({ request_timestamp: 1, uuid: "web", room_id: room, custom_headers, ...more });
        const heard = [];
        socket.onAny((name, text) => heard.push(name + " " + JSON.parse(text).payload));
        socket.on("connect_error", e => { console.log("no connection: " + e.message); process.exit(1); });
        socket.on("connect", () => {
          socket.emit("room_join", request(null, { payload: '{"room_id":"chat_room_1"}',
              redirect_url: "http://inner/json/lumo/join_room?room_id=chat_room_1" }));
          for (let i = 0; i < 200; i++) socket.emit("broadcast", request("chat_room_1", { cast_event_name: "n", payload: String(i) }));
          socket.emit("room_leave", request("chat_room_1", { payload: '{"room_id":"chat_room_1"}',
              redirect_url: "http://inner/json/lumo/leave_room?room_id=chat_room_1" }), () => {
            console.log(heard.join("\n"));
            process.exit(0);
          });
        });
        """;

    /// The protocol's own client, where this machine has it. NODE_PATH names the node_modules folder that socket.io-client lies in.
    [Fact]
    public async Task The_protocols_own_client_understands_the_relay()
    {
        // An absent package makes require throw and node end with a code other than 0; an absent
        // node gives -1. Both skip the test.
        Assert.SkipUnless(await Run("require('socket.io-client')") is { ExitCode: 0 }, "needs node and the npm package socket.io-client");
        var (web, _, room) = await Meet("web", "rin");
        var (exitCode, heard) = await Run(Script, $"https://{Server.Domain}", web.SessionId!);
        var numbers = Enumerable.Range(0, 200).Select(i => $"n {i}");
        string[] expected = [$$"""response:room_join_result {"room_id":"{{room}}"}""", .. numbers,
            $$"""response:room_leave_result {"room_id":"{{room}}"}"""];
        // The text is compared before the exit code, so a failure shows what was heard. TrimEnd
        // takes off the line end of console.log.
        Assert.Equal(string.Join('\n', expected), heard.TrimEnd());
        Assert.Equal(0, exitCode);
    }

    static async Task<(int ExitCode, string Output)> Run(string script, params string[] arguments)
    {
        try
        {
            using var node = Process.Start(new ProcessStartInfo("node", ["-", .. arguments])
            {
                RedirectStandardInput = true,
                RedirectStandardOutput = true,
                RedirectStandardError = true,
            })!;
            await node.StandardInput.WriteAsync(script);
            // Node runs a script from standard input only once the input has ended.
            node.StandardInput.Close();
            // Read to the end before waiting for the exit, because node could block on a full pipe
            // and never end.
            var output = await node.StandardOutput.ReadToEndAsync(TestContext.Current.CancellationToken);
            await node.WaitForExitAsync(TestContext.Current.CancellationToken);
            return (node.ExitCode, output);
        }
        catch (System.ComponentModel.Win32Exception)
        {
            // Process.Start throws this exception when there is no node to start.
            return (-1, "");
        }
    }
}
