using System.Globalization;

namespace Game.Battle.Versus;

/// <summary>
/// Asks who meets whom and opens the versus screen with the answer. Each request takes its arguments as a list, so that the
/// screen can send it again when the player comes back with changed parties.
/// </summary>
[StartupModel(6)]
public sealed class VersusProxy() : Proxy(NAME)
{
    public const string NAME = "VersusProxy";

    private const string Action = "VSService.getVSInfo";

    // Of the request on its way.
    private string? mBossSource;
    private bool isGlobal;

    /// <summary>
    /// What a refusal of any request around a battle, or a lost answer, leads to. The screens there close before their successor's reply
    /// has come, so nothing would be left to see. One that is still there may have taken its buttons away for the battle, as a walk
    /// does, and goes on as if it were back from it.
    /// </summary>
    public static void Failed()
    {
        var stack = ProxyManager.GetProxy<ModuleStackProxy>();
        if (stack?.PeekModule(0) is ModuleMediator { IsActive: true })
            stack.ShowModule(true);
        else
            stack?.ShowHiddenTop();
    }

    /// <param name="args">The boss's battle id, and where it was met: "quest", "bossList", "world_boss", "MazeBoss" or "chrome_fte".</param>
    public void EnterVersusBoss(params object?[] args)
    {
        mBossSource = Text(args[1]);
        AskFor(EnterVersusBoss, args, acrossRealms: false, new() { ["boss"] = Text(args[0]) });
    }

    /// <param name="args">The rival's uid, the league's id, anything, the rival's realm, and whether the league spans realms.</param>
    public void EnterTournamentVSPlayer(params object?[] args) => AskFor(EnterTournamentVSPlayer, args, args[4] is true, new()
    {
        ["rival"] = Text(args[0]),
        ["arenaId"] = Text(args[1]),
        ["serverId"] = Text(args[3]),
        ["isTournament"] = "1",
    });

    /// <param name="args">The rival's uid, the big and the small arena's id, the rival's realm, and whether the arena spans realms.</param>
    public void EnterVersusPlayer(params object?[] args) => AskFor(EnterVersusPlayer, args, args[4] is true, new()
    {
        ["player"] = Text(args[0]),
        ["bigArena"] = Text(args[1]),
        ["childArena"] = Text(args[2]),
        ["serverId"] = Text(args[3]),
    });

    /// <param name="args">The member's uid.</param>
    public void EnterVersusGuildMember(params object?[] args) =>
        AskFor(EnterVersusGuildMember, args, acrossRealms: false, new() { ["playerGuild"] = Text(args[0]) });

    /// <param name="args">The building's id and the place in it; any other list is ignored.</param>
    public void EnterVersusGuildBuilding(params object?[] args)
    {
        if (args is not [var building, var index])
            return;

        var defender = new Dictionary<string, string?> { ["buildId"] = Text(building), ["index"] = Text(index) };
        AskFor(EnterVersusGuildBuilding, args, acrossRealms: false, defender, "GVGService.getVSInfo");
    }

    /// <summary>Goes on once it is known what the chosen party costs now. A saved one may have changed since the screen was open.</summary>
    public void PriceChosenParty(int battleId, Action priced)
    {
        if (VersusAnimMediator.currentDeckId == VersusSideVO.CurrentParty)
        {
            priced();
            return;
        }

        Ask<VersusVO>(Action, new() { ["boss"] = Utils.IntToString(battleId) }, reply =>
        {
            VersusAnimMediator.TakeParties(reply);
            priced();
        });
    }

    private static string? Text(object? argument) => Convert.ToString(argument, CultureInfo.InvariantCulture);

    private void AskFor(
        Action<object?[]> request, object?[] args, bool acrossRealms, Dictionary<string, string?> rival, string action = Action)
    {
        VersusAnimMediator.StoreRequest(request, args);
        isGlobal = acrossRealms;
        Ask<VersusVO>(action, rival, OnVersusInfo, Failed, address: ServerActions.AddressOf(Action));
    }

    private void OnVersusInfo(VersusVO reply)
    {
        if (reply.boss != null)
            reply.boss.source = mBossSource;
        reply.isGlobal = isGlobal;
        if (reply.self != null)
            reply.newSelf ??= [reply.self];
        reply.FixData();
        SendNotification(ApplicationFacade.MODULE_VERSUS_ANIM, reply);
    }
}
