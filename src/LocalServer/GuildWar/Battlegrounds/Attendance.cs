using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.GuildWar.Classes;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>A player at their guild's running or last battle.</summary>
public sealed record Attendance(Player Player, GuildRecord Guild, Battleground Battle)
{
    /// <summary>Mana for joining a battle.</summary>
    public const int Fee = 20;

    public WarParty Own => Battle.PartyOf(Guild.Id);

    public WarParty Enemy => Battle.EnemyOf(Own);

    /// <summary>Null for somebody who came to the guild after the battle began and hasn't joined.</summary>
    public Combatant? Self => Own.Member(Player.Uid);

    public static Attendance Of(Player player)
    {
        player.Require(Feature.Wars);
        var guild = Guilds.Require(player);
        return new Attendance(player, guild, WarDays.Look(player.Turn, guild) ?? throw new Refusal(BattlegroundError.NoBattleYet));
    }

    /// <summary>The player as a fighter of a battle that still runs, or a refusal. They fight with the class that they have now.</summary>
    public Combatant Fighting()
    {
        Refusal.Unless(!Battle.IsOver, BattlegroundError.NoBattleNow);
        Refusal.Unless(Self is { HasJoined: true }, BattlegroundError.NotJoined);
        (Self.Class, Self.Force) = (PlayerClasses.Of(Player), PlayerClasses.Percent(Player, TalentKind.War, TalentEffect.LifeDamage));
        return Self;
    }

    /// <summary>The same, able to attack.</summary>
    public Combatant Ready()
    {
        var self = Fighting();
        Refusal.Unless(self.Life > 0, BattlegroundError.Down);
        int wait = self.Actions.UntilNext(Player.Now);
        Refusal.Unless(self.Actions.At(Player.Now) > 0, BattlegroundError.NoActionPoints, $"{wait / 60}:{wait % 60:00}");
        return self;
    }

    public void Join()
    {
        if (Battle.IsOver || Self is { HasJoined: true })
            return;
        Refusal.Unless(Enemy.Member(Player.Uid) == null, BattlegroundError.FightsElsewhere);
        var fee = Goods.Of(PlayerValue.Mana, Fee);
        Refusal.Unless(Player.Has(fee), BattlegroundError.LacksMana);
        Player.Pay(fee);

        // Their post may have been another's when the battle began.
        var hall = Own.Strongholds.First(stronghold => stronghold.Building.Type == BuildingKind.Hall);
        (Self ?? Own.Enlist(Player, new WarPost(hall.Building.Index, IsDefender: false))).HasJoined = true;
    }

    /// <summary>An enemy building that isn't hidden by fog, or a refusal.</summary>
    public Stronghold Sighted(int index)
    {
        var stronghold = Enemy.At(index);
        Refusal.Unless(Enemy.IsExposed(stronghold), BattlegroundError.InFog);
        return stronghold;
    }

    /// <summary>An enemy who can be attacked, or a refusal.</summary>
    public Combatant Target(int uid)
    {
        var target = Enemy.Member(uid) ?? throw new Refusal(ErrorCode.NoSuchPlayer);
        Sighted(target.Post.Building);
        Refusal.Unless(target.Life > 0, BattlegroundError.EnemyDown);
        return target;
    }

    /// <summary>A building with its crew, as its dialog shows it. The kitchen also hands out the potions.</summary>
    public JsonObject Describe(WarParty party, Stronghold stronghold)
    {
        var detail = stronghold.Building.ToDetail(Player.Turn, stronghold.Life, party.CrewOf(stronghold));
        detail["status"] = party == Own ? 0 : 1;
        if (party == Own && stronghold is { Building.Type: BuildingKind.Kitchen, Life: > 0 } && !Battle.IsOver && Self != null)
            detail["healthPack"] = HealthPack(Self);
        return detail;
    }

    public JsonObject HealthPack(Combatant self) => new()
    {
        ["healthPackNum"] = self.Potions.At(Player.Now), ["healthPackMaxNum"] = self.Potions.Most,
        ["healthPackTimeInterval"] = self.Potions.Seconds, ["timeBucket"] = self.Potions.UntilNext(Player.Now),
    };
}
