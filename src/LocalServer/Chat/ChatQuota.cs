namespace LocalServer.Chat;

/// <summary>How many lines the player has said to the world today. In the guild everybody talks as much as they like.</summary>
public sealed class ChatQuota : ExpiringSection
{
    /// <summary>Once no more lines than this are left, the player is told how many.</summary>
    private const int FewLines = 3;

    public int Lines { get; set; }

    public static int LinesADay(int level) => level switch
    {
        < 5 => 10,
        < 50 => 20,
        < 80 => 30,
        _ => 50,
    };

    public static int UsedBy(Player player) => player.Section<ChatQuota>().Lines;

    /// <summary>A client announces each world line here. It sends the line whatever the answer, so the count is the chat's own.</summary>
    [Action("BIService.chat", DuringHumanCheck = true)]
    public static void Announce(Request request, JsonObject reply)
    {
        int left = LeftTo(request.Player);
        if (left <= 0)
            request.Hint("chat.quota.used_up");
        else if (left - 1 <= FewLines)
            request.Hint("chat.quota.left", left - 1);
    }

    /// <summary>Counts a line; false when the day's are used up.</summary>
    internal static bool Take(Player player)
    {
        if (LeftTo(player) <= 0)
            return false;
        player.Section<ChatQuota>().Lines++;
        return true;
    }

    private static int LeftTo(Player player) => LinesADay(player.Section<Progress>().Level) - UsedBy(player);
}
