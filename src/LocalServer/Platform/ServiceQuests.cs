using System.Globalization;
using System.Security.Cryptography;
using System.Text;

namespace LocalServer.Platform;

/// <summary>The rewards for quests that a platform's game service runs. Each quest pays once, and only on the platform's word.</summary>
public sealed class ServiceQuests
{
    /// <summary>Several quests may end at once, and each fetches a token before the first is claimed.</summary>
    private const int MostTokens = 8;

    private static readonly Goods Reward = Goods.Gems(20);

    public List<string> Tokens { get; set; } = [];

    public HashSet<string> Rewarded { get; set; } = [];

    [Action("ThirdPartService.getQuestToken")]
    public static void GetToken(Request request, JsonObject reply)
    {
        var quests = request.Player.Section<ServiceQuests>();
        string token = RandomNumberGenerator.GetHexString(16);
        quests.Tokens = [.. quests.Tokens.TakeLast(MostTokens - 1), token];
        reply["token"] = token;
    }

    [Action("ThirdPartService.completeQuest")]
    public static void Complete(Request request, JsonObject reply)
    {
        var player = request.Player;
        var quests = player.Section<ServiceQuests>();
        var options = request.Server.Options;
        string quest = request.Text("questId", longest: 100);
        string hash = request.Text("clientEncrypt");
        Refusal.Unless(quests.Tokens.RemoveAll(token => HashOf(player.Uid, quest, token, options.QuestSalt) == hash) > 0, ErrorCode.Malformed);

        bool isDone = options.ConfirmsQuest(player.Uid, quest);
        if (isDone && quests.Rewarded.Add(quest))
            player.Give(Reward);
        reply["questId"] = quest;
        reply["status"] = isDone ? 1 : 0;
    }

    /// <summary>The overlay's rewards are signed by its operator, whom this server can't ask: none is honoured.</summary>
    [Action("GameService.redeem")]
    public static void Redeem(Request request, JsonObject reply) => reply["redemptionSucccess"] = false;

    private static string HashOf(int uid, string quest, string token, string salt) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(uid.ToString(CultureInfo.InvariantCulture) + quest + token + salt)));
}
