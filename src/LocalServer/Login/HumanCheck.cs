namespace LocalServer.Login;

/// <summary>
/// A small task that only a human does well. While one is open, the client gets the task in place of an answer, but for actions
/// that are marked <see cref="ActionAttribute.DuringHumanCheck"/>.
/// </summary>
public sealed class HumanCheck
{
    private const int Taps = 3;
    private const int MostFailures = 3;
    private const int PauseSeconds = 600;

    private static readonly Goods[] Thanks = [Goods.Gold(1000), Goods.Item(2)];

    /// <summary>Names the open task, so that no earlier answer fits; empty when there is none.</summary>
    public string Task { get; set; } = "";

    public int Failures { get; set; }

    /// <summary>The last day on which the player was thanked, counted from 1970: nobody should gain by looking suspicious.</summary>
    public long ThankedOn { get; set; }

    public void Demand() => Task = Secret.New();

    [StartsWith(StartingState.Suspected)]
    public static void Suspect(Player player) => player.Section<HumanCheck>().Demand();

    /// <summary>The task that the player gets in place of this action, if any.</summary>
    internal JsonObject? InPlaceOf(Player player, string action)
    {
        if (Task.Length == 0)
            return null;
        return new JsonObject
        {
            ["checkOp"] = action,
            ["canTry"] = Taps,
            ["parameter"] = Task,
            ["rwd"] = new JsonObject { ["card"] = new JsonArray(), ["extra"] = RewardRecord.List(ThanksOf(player.Today)) },
        };
    }

    /// <summary>Takes the outcome of the open task. The client may tell of one more than once.</summary>
    internal void Finish(Player player, string task, bool hasPassed)
    {
        if (Task.Length == 0 || task != Task)
            return;

        if (hasPassed)
        {
            player.Give(ThanksOf(player.Today));
            (Task, Failures, ThankedOn) = ("", 0, player.Today);
            return;
        }

        Demand();
        if (++Failures < MostFailures)
            return;
        Failures = 0;
        player.Section<Standing>().SuspendedUntil = player.Now + PauseSeconds;
    }

    private Goods[] ThanksOf(long today) => ThankedOn == today ? [] : Thanks;
}
