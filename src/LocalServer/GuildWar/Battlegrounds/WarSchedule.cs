using LocalServer.Guild;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>The guild's hour of battle, and what the hall and the home screen say of it.</summary>
public static class WarSchedule
{
    private const int HoursPerDay = Calendar.Day / Calendar.Hour;

    /// <summary>This long before a battle its ground is staked out, and its hour can't be changed any more.</summary>
    private const int Staking = 30 * Calendar.Minute;

    private enum Stage { Waiting, StakedOut, Running, Joined }

    [Action("GuildService.getGVGTimeinfo")]
    public static void Show(Request request, JsonObject reply) => AddTimes(request, Guilds.Require(request.Player), reply);

    /// <summary>A time's id is its hour and one.</summary>
    [Action("GuildService.selectGVGTime")]
    public static void Choose(Request request, JsonObject reply)
    {
        var guild = Guilds.Require(request.Player, GuildRank.Officer);
        int hour = request.Int("timeId", least: 1, most: HoursPerDay) - 1;
        WarDays.Look(request, guild);
        var diary = request.Record<WarDiary>(guild.Id);
        Refusal.Unless(diary.NextStart(guild, request.Now) - request.Now > Staking, BattlegroundError.HourIsFixed);

        (diary.ChosenHour, diary.ChosenAt, diary.SetFor) = (hour, request.Now, 0);
        WarDays.Look(request, guild);
        AddTimes(request, guild, reply);
    }

    [AddsTo(SharedRecord.Guild)]
    public static void AddToHall(Player player, JsonObject reply)
    {
        var (turn, guild) = (player.Turn, Guilds.Require(player));
        var battle = WarDays.Look(turn, guild);
        var diary = turn.Record<WarDiary>(guild.Id);
        bool isRunning = battle is { IsOver: false };
        bool hasJoined = battle?.IsJoinedBy(player, guild) == true;
        long start = isRunning ? battle!.Start : diary.NextStart(guild, turn.Now);
        var stage = hasJoined ? Stage.Joined : isRunning ? Stage.Running : start - turn.Now <= Staking ? Stage.StakedOut : Stage.Waiting;

        reply["timeInfo"] = AddTimes(turn, guild, []);
        reply["warInfo"] = new JsonObject
        {
            ["status"] = (int)stage, ["entered"] = hasJoined, ["mpCost"] = Attendance.Fee,
            ["battleFieldStartTime"] = start - Staking, ["warStartTime"] = start, ["warEndTime"] = start + Battleground.Seconds,
        };
        if (battle == null)
            return;

        var own = battle.PartyOf(guild.Id);
        reply["warResult"] = new JsonObject
        {
            ["myGuild"] = RecordOf(own), ["otherGuild"] = RecordOf(battle.EnemyOf(own)),
            ["score1"] = own.Score, ["score2"] = battle.EnemyOf(own).Score,
            ["status"] = isRunning ? 0 : battle.IsWonBy(own) ? 1 : -1, ["warEndTime"] = battle.End,
        };

        JsonObject RecordOf(WarParty party) => new()
        {
            ["name"] = party.Name,
            ["win"] = turn.Find<WarDiary>(party.GuildId)?.Wins ?? 0,
            ["lose"] = turn.Find<WarDiary>(party.GuildId)?.Losses ?? 0,
        };
    }

    /// <summary>The count-down on the guild's button.</summary>
    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home)
    {
        if (!player.HasUnlocked(Feature.Wars) || Guilds.Of(player) is not { } guild)
            return;
        var diary = player.Turn.Find<WarDiary>(guild.Id) ?? new WarDiary();
        long start = diary.NextStart(guild, player.Now);
        if (diary.End > player.Now)
            home["gvgEndCountDown"] = diary.End - player.Now;
        else if (start <= player.Now)
            home["gvgEndCountDown"] = start + Battleground.Seconds - player.Now;
        else
            home["gvgBeginCountDown"] = start - player.Now;
    }

    /// <summary>As a member of a guild whose battle is ten minutes old.</summary>
    [Moment("war.battle")]
    public static void GoToWar(Journey journey)
    {
        const int Age = 10 * Calendar.Minute;
        journey.RiseTo(Unlocks.LevelOf(Feature.Wars));
        journey.Reach("guild.member");
        journey.WaitUntil(journey.Ask(NextStart) + Age);
        journey.Post("GuildService.getGuild");

        static long NextStart(Player player)
        {
            var guild = Guilds.Require(player);
            var diary = player.Turn.Find<WarDiary>(guild.Id) ?? new WarDiary();
            long start = diary.NextStart(guild, player.Now);
            return start + Age < player.Now ? start + Calendar.Day : start;
        }
    }

    private static JsonObject AddTimes(Turn turn, GuildRecord guild, JsonObject record)
    {
        record["duration"] = Battleground.Seconds;
        record["selectedTimeId"] = turn.Record<WarDiary>(guild.Id).HourOf(guild) + 1;
        record["optionalTimes"] =
            Wire.List(Enumerable.Range(0, HoursPerDay).Select(hour => new JsonObject { ["timeId"] = hour + 1, ["time"] = hour }));
        return record;
    }
}
