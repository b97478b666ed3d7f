using LocalServer.Guild;

namespace Tour.Social;

public sealed class ChatStops
{
    [Stop("chat.bar")]
    private static void Bar(Visit visit) => visit.See<ChatBarMessageItem>();

    [Stop("chat.bar.aside")]
    private static void Aside(Visit visit) =>
        visit.See<ChatBarMessageItem>().Tap("ChatToggle").WaitFor(() => visit.Find<ChatBar>().l_unread.Object.Shown, seconds: 100);

    [Stop("chat.world")]
    private static void WorldTab(Visit visit) =>
        Say(Open(visit), "Good evening, all. Has anybody seen a goose? She has my hat, and [FF0000]my[-] map.");

    [Stop("chat.guild", Moment = "guild.member")]
    private static void GuildTab(Visit visit) => Say(Open(visit).Tap("GuildTab"), "Raid tonight?");

    [Stop("chat.guild.silent")]
    private static void LoneFounder(Visit visit) => Open(visit.Given(player =>
    {
        Guilds.Leave(player);
        Guilds.Found(player, "Geese");
    })).Tap("GuildTab").WaitFor("@chat.empty");

    private static Visit Open(Visit visit) => visit.See<ChatBarMessageItem>().Tap("ChatLines").See<PlayerChatFeedMessageItem>().Wait(1);

    private static void Say(Visit visit, string line) => visit.Type("ChatInput", line).Tap("@common.send").Wait(2).WaitFor(line[..10]);
}
