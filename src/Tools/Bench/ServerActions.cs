using System.Diagnostics;

namespace Tools.Bench;

/// <summary>How many of the first screens' actions the server answers in a second of processor time.</summary>
internal sealed class ServerActions : Figure
{
    private const int Rounds = 40;

    private static readonly (string Action, string Parameters)[] Visit =
    [
        ("GameService.updateSeed", ""),
        ("UserService.loadInfo", "&checkList=1&firstLoad=0"),
        ("GameService.getEventCenterInfo", ""),
        ("MessageService.getMsg", ""),
        ("ItemService.getItems", "&from=0"),
        ("QuestService.getMaps", "&id=0"),
        ("VSService.getVSInfo", "&boss=1"),
        ("CardService.getCardsEnhance", ""),
        ("CardService.toogleCardLockState", "&gid=1"),
        ("CardService.getCardDetail", "&id=85"),
        ("CardService.getCardHandbook", ""),
        ("FlagService.setFlag", "&id=3"),
        ("GiftBoxService.getGifts", ""),
        ("AchieveService.getAchieve", ""),
        ("ItemService.getPrivateInventoryEx", ""),
        ("PayService.payouts", ""),
    ];

    public override string Name => "server_actions";

    public override string Unit => "per_s";

    public override double? Least => 500;

    public override double Measure()
    {
        using var visit = new ServerVisit();
        Play(visit, Rounds / 4);
        var before = Process.GetCurrentProcess().TotalProcessorTime;
        Play(visit, Rounds);
        var used = Process.GetCurrentProcess().TotalProcessorTime - before;
        return Rounds * Visit.Length / used.TotalSeconds;
    }

    private static void Play(ServerVisit visit, int rounds)
    {
        for (int i = 0; i < rounds; i++)
        {
            foreach ((string action, string parameters) in Visit)
                visit.Post(action, parameters);
        }
    }
}
