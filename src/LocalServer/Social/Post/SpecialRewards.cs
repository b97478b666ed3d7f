using LocalServer.World;

namespace LocalServer.Social.Post;

/// <summary>Presents of the realm to everybody, each from a level on and once.</summary>
public sealed class SpecialRewards
{
    private static readonly Present[] All = [.. DataRow.Read(DataFiles.PathOf("Social", "presents.table"))
        .Select(row => new Present(row.Number("id"), row.Number("level"), Goods.List(row["rewards"])))];

    public SortedSet<int> Claimed { get; set; } = [];

    [AddsTexts]
    public static void AddTexts(TextBook texts)
    {
        foreach (var present in All)
            texts.Fill(FormattableString.Invariant($"present.{present.Id}.body"), present.Level);
    }

    [Action("MailService.getSpecialRewards")]
    public static void List(Request request, JsonObject reply) =>
        reply["rewardList"] = Wire.List(WaitingFor(request.Player).Select(present => new JsonObject
        {
            ["id"] = present.Id,
            ["subject"] = $"present.{present.Id}.subject",
            ["body"] = $"present.{present.Id}.body",
            ["rewards"] = RewardRecord.Entries(request.World, present.Rewards),
        }));

    [Action("MailService.claimSpecialRewards")]
    public static void Claim(Request request, JsonObject reply)
    {
        int id = request.Int("rewardId");
        var present = WaitingFor(request.Player).FirstOrDefault(present => present.Id == id) ?? throw new Refusal(ErrorCode.NothingToClaim);
        request.Player.Section<SpecialRewards>().Claimed.Add(id);
        request.Player.Give(present.Rewards);
        request.Hint("present.taken");
    }

    internal static IEnumerable<Present> WaitingFor(Player player) =>
        All.Where(present => present.Level <= player.Section<Progress>().Level && !player.Section<SpecialRewards>().Claimed.Contains(present.Id));

    internal sealed record Present(int Id, int Level, Goods[] Rewards);
}
