using System.Text;
using LocalServer.Content;

namespace LocalServer;

/// <summary>
/// The first sign-in of a program waits until its code is compiled. This guest comes ahead of the player, to a server that
/// forgets them, while the player still looks at the loading screen.
/// </summary>
internal static class FirstGuest
{
    private static int hasCome;

    public static void Invite()
    {
        if (Interlocked.Exchange(ref hasCome, 1) == 0)
            _ = Task.Run(Visit);
    }

    private static async Task Visit()
    {
        await using var server = new GameServer(new ServerOptions { Log = _ => { } });
        var reply = await Post("action=UserService.signin&mobileId=guest").ConfigureAwait(false);
        // All texts and the list of downloads take as long as the rest. They come now, for the loading screen needs the processors first.
        var reading = Task.Run(() =>
        {
            _ = server.World.TextsVersion;
            server.Content.Read(ContentServer.ListPath);
        });
        foreach (string next in new[] { "GameService.upgrade", "UserService.loadInfo" })
            await Post($"action={next}&uid={reply["uid"]}&loginToken={reply["loginToken"]}").ConfigureAwait(false);
        await reading.ConfigureAwait(false);

        async Task<JsonNode> Post(string form)
        {
            string signature = FormSignature.Sign(Encoding.UTF8.GetBytes(form), server.SignatureKey);
            byte[]? answer = await server.Answer(Encoding.UTF8.GetBytes($"{form}&{FormSignature.Field}={signature}")).ConfigureAwait(false);
            return JsonNode.Parse(answer)!;
        }
    }
}
