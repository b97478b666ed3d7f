using LocalServer.Guild;
using LocalServer.GuildWar.Bases;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>
/// Begins and ends the daily battles. A guild's battles begin when one of its members looks at it, and go on for as long as one of
/// them has been here lately.
/// </summary>
public static class WarDays
{
    private const string Begins = "battleground.begin";
    private const string Ends = "battleground.end";
    private const int ScorePerMight = 10;
    private const int Absence = 2 * Calendar.Day;

    /// <summary>The guild's running or last battle, brought up to date; null before its first.</summary>
    public static Battleground? Look(Turn turn, GuildRecord guild)
    {
        var diary = turn.Record<WarDiary>(guild.Id);
        if (turn.Find<Battleground>(diary.BattleId) is { IsOver: false } running)
            Advance(turn, running);
        if (diary.NextStart(guild, turn.Now) is var start && start <= turn.Now && diary.End <= turn.Now)
            Begin(turn, guild, start);
        diary.SetFor = diary.NextStart(guild, turn.Now);
        if (diary.SetFor > turn.Now && turn.Agenda.When(Begins, guild.Id) != diary.SetFor)
            turn.Agenda.Plan(diary.SetFor, Begins, guild.Id);
        var battle = turn.Find<Battleground>(diary.BattleId);
        // A new guild's first battle begins before its founder has chosen a crest.
        battle?.PartyOf(guild.Id).Crest = guild.Crest;
        return battle;
    }

    /// <summary>Lets the inhabitants make their moves, and closes the battle when its time is up or a base is razed.</summary>
    public static void Advance(Turn turn, Battleground battle)
    {
        if (battle.Parties.Exists(party => party.IsRazed))
            battle.End = turn.Now;
        else
            Skirmishes.CatchUp(turn, battle);
        if (battle.End <= turn.Now)
            Close(turn, battle);
    }

    /// <summary>Battles that have stopped go on with the first member who comes back, whether they look at the guild or not.</summary>
    [Hears(Deed.SignedIn)]
    public static void Wake(Player player, Done done)
    {
        var turn = player.Turn;
        if (Guilds.Of(player) is { } guild && turn.Find<WarDiary>(guild.Id) != null && turn.Agenda.When(Begins, guild.Id) == null)
            Look(turn, guild);
    }

    [OnAgenda(Begins)]
    public static void OnBegin(Turn turn, AgendaEntry entry)
    {
        if (Guilds.Find(turn, entry.Id) is { } guild && guild.Members.Exists(WasHereLately))
            Look(turn, guild);

        bool WasHereLately(GuildMember member) =>
            Player.IsReal(member.Uid) && turn.Now - turn.Other(member.Uid).Section<Profile>().LastSeen < Absence;
    }

    [OnAgenda(Ends)]
    public static void OnEnd(Turn turn, AgendaEntry entry)
    {
        if (turn.Find<Battleground>(entry.Id) is { IsOver: false } battle)
            Advance(turn, battle);
    }

    private static void Begin(Turn turn, GuildRecord guild, long start)
    {
        if (Guilds.Opponent(turn, guild, turn.Server.Luck(Begins, guild.Id, start), IsFree) is not { } rival)
            return;
        if (!rival.HasRealMember)
            GuildBase.Of(turn, rival).KeepPace(GuildBase.Of(turn, guild), turn.Now);

        int id = turn.NewId<Battleground>();
        var battle = turn.Keep(id, new Battleground
        {
            Id = id, Start = start, End = start + Battleground.Seconds, Parties = [WarParty.Muster(turn, guild), WarParty.Muster(turn, rival)],
        });
        Enter(guild);
        if (rival.HasRealMember)
            Enter(rival);
        turn.Agenda.Plan(battle.End, Ends, id);
        Advance(turn, battle);

        // The inhabitants' guilds fight whoever comes, at any hour.
        bool IsFree(GuildRecord other) =>
            !other.HasRealMember
            || (turn.Record<WarDiary>(other.Id) is var diary && diary.NextStart(other, turn.Now) == start && diary.End <= turn.Now);

        void Enter(GuildRecord fighting)
        {
            var diary = turn.Record<WarDiary>(fighting.Id);
            int last = diary.BattleId;
            (diary.BattleId, diary.Start, diary.End) = (id, battle.Start, battle.End);
            if (turn.Find<Battleground>(last) is { } old && !old.Parties.Exists(party => turn.Find<WarDiary>(party.GuildId)?.BattleId == last))
                turn.Delete<Battleground>(last);
        }
    }

    private static void Close(Turn turn, Battleground battle)
    {
        battle.IsOver = true;
        turn.Agenda.Cancel(Ends, battle.Id);
        foreach (var party in battle.Parties)
        {
            bool hasWon = battle.IsWonBy(party);
            var diary = turn.Record<WarDiary>(party.GuildId);
            diary.Wins += hasWon ? 1 : 0;
            diary.Losses += hasWon ? 0 : 1;
            if (diary.BattleId == battle.Id)
                diary.End = battle.End;
            foreach (var member in party.Members.Where(member => member.HasJoined))
                Pay(turn, battle, party, member, hasWon);
        }
    }

    private static void Pay(Turn turn, Battleground battle, WarParty party, Combatant member, bool hasWon)
    {
        long day = battle.Start / Calendar.Day;
        if (turn.FindOther(member.Face.Uid) is not { } player || Guilds.Of(player)?.Id != party.GuildId || player.Section<Veteran>().PaidDay == day)
            return;

        player.Section<Veteran>().PaidDay = day;
        player.Give(Goods.Of(PlayerValue.Feats, member.Score));
        var luck = turn.Server.Luck(Ends, battle.Id, player.Uid);
        Goods[] spoils = [.. Loot.Roll(hasWon ? "battleground.won" : "battleground.lost", luck)
            .Select(goods => goods with { Count = goods.Count + luck.ShareOf(goods.Count, party.Bonus(UpgradeKind.Vault)) })];
        member.Spoils = Goods.Text(spoils);
        Mail.Send(player, hasWon ? "battleground_won" : "battleground_lost", spoils);
        if (member.Score >= ScorePerMight)
            player.Did(Deed.MightEarned, member.Score / ScorePerMight);
        if (hasWon)
            player.Did(Deed.WarWon);
    }
}
