using LocalServer.Siege.Maps;

namespace LocalServer.Siege.Marches;

/// <summary>Where a player stands on the siege map, and where they are going.</summary>
public sealed class March
{
    public long Season { get; set; } = -1;

    /// <summary>Where the present road begins and ends. At a castle both are that castle.</summary>
    public int From { get; set; }

    public int To { get; set; }

    /// <summary>The steps made on the present road.</summary>
    public int Step { get; set; }

    /// <summary>0 for none.</summary>
    public int Destination { get; set; }

    // The client chooses the way, so these two only give its own count back to it.
    public int StepsMade { get; set; }

    public int StepsInAll { get; set; }

    /// <summary>Who bars the step towards <see cref="BarredTo"/>; 0 for nobody.</summary>
    public int Rival { get; set; }

    public int BarredTo { get; set; }

    /// <summary>Counts the fights against defences, so that each meets other cards.</summary>
    public int Assaults { get; set; }

    /// <summary>The castles that the player's clan held when they last saw the map.</summary>
    public int ClanCastles { get; set; }

    /// <summary>A season begins at the clan's gate and without points.</summary>
    public static March Of(Player player)
    {
        player.Require(Feature.Siege);
        var march = player.Section<March>();
        long season = Calendar.At(SiegeSeason.Key, player.Now).Edition;
        if (march.Season != season)
        {
            (march.Season, march.Destination, march.Rival) = (season, 0, 0);
            player.Section<Purse>().Amounts.Remove(PlayerValue.CastlePoints);
            march.StandAt(SiegeMap.GateOf(player.Section<Profile>().Clan).Id);
        }

        return march;
    }

    [AddsTo(SharedRecord.PlayerInfo)]
    public static void AddTo(Player player, JsonObject info) => info["castlesNumber"] = player.Section<March>().ClanCastles;

    public bool IsAt(int castle) => From == castle && To == castle;

    public void StandAt(int castle) => (From, To, Step) = (castle, castle, 0);

    /// <summary>At a castle any of its roads can be taken; on a road the player can go on or turn round.</summary>
    public bool CanWalk(int from, int to) => SiegeMap.Between(from, to) is { } road && (IsAt(from) || road.Joins(From, To));

    /// <summary>Makes one step and returns the place as its reply shows it: the last step of a road still names the road.</summary>
    public JsonObject StepTowards(int to)
    {
        if (to == From)
            (From, Step) = (To, SiegeMap.Between(From, To)!.Steps - Step);
        (To, Step, StepsMade) = (to, Step + 1, StepsMade + 1);
        var record = ToJson();
        if (Step == SiegeMap.Between(From, To)!.Steps)
            StandAt(to);
        return record;
    }

    public JsonObject ToJson() => new()
    {
        ["from"] = FormattableString.Invariant($"{From}"),
        ["to"] = FormattableString.Invariant($"{To}"),
        ["step"] = Step,
        ["totalSteps"] = SiegeMap.Between(From, To)?.Steps ?? 0,
        ["destination"] = FormattableString.Invariant($"{Destination}"),
        ["totalMovedSteps"] = StepsMade,
        ["totalStepsToDest"] = StepsInAll,
        ["subEvent"] = "0",
    };
}
