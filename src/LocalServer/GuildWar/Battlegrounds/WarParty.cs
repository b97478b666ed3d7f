using System.Text.Json.Serialization;
using LocalServer.Guild;
using LocalServer.GuildWar.Bases;
using LocalServer.GuildWar.Buildings;
using LocalServer.GuildWar.Classes;

namespace LocalServer.GuildWar.Battlegrounds;

/// <summary>One guild's half of a battle: its base and its members as they were when the battle began.</summary>
public sealed class WarParty
{
    private const int UsualActions = 10, SecondsPerAction = 4 * Calendar.Minute;
    private const int UsualPotions = 2, SecondsPerPotion = 15 * Calendar.Minute;

    public int GuildId { get; set; }

    public string Name { get; set; } = "";

    public int Level { get; set; }

    public Crest Crest { get; set; } = Crest.Plain;

    public List<Stronghold> Strongholds { get; set; } = [];

    public List<Combatant> Members { get; set; } = [];

    /// <summary>What those who have left the realm did.</summary>
    public int FormerScore { get; set; }

    [JsonIgnore]
    public int Score => FormerScore + Members.Sum(member => member.Score);

    [JsonIgnore]
    public bool IsRazed => Strongholds.TrueForAll(stronghold => stronghold.Life == 0);

    /// <summary>Potions are brewed only while the kitchen stands.</summary>
    [JsonIgnore]
    public bool HasKitchen => Stands(BuildingKind.Kitchen);

    public static WarParty Muster(Turn turn, GuildRecord guild)
    {
        var home = GuildBase.Of(turn, guild);
        var party = new WarParty
        {
            GuildId = guild.Id, Name = guild.Name, Level = guild.Level, Crest = guild.Crest,
            Strongholds =
                [.. home.Buildings.Select(building => new Stronghold { Building = building.Frozen(turn.Now), Life = building.LifeAt(turn.Now) })],
        };
        foreach (var member in guild.Members)
            party.Enlist(turn.Other(member.Uid), home.PostOf(member.Uid));
        return party;
    }

    public Combatant Enlist(Player player, WarPost post)
    {
        var member = Soldier.Of<Combatant>(player, post);
        int actions = UsualActions + Bonus(UpgradeKind.Drums);
        int potions = UsualPotions + Bonus(UpgradeKind.Stew);
        member.Actions = new Supply(actions, actions, SecondsPerAction, Since: 0);
        member.Potions = new Supply(potions, potions, SecondsPerPotion, Since: 0);
        member.Force = PlayerClasses.Percent(player, TalentKind.War, TalentEffect.LifeDamage);
        if (!player.IsInhabitant)
            member.StrengthInGear = Rivals.InGear(player, member.Face.Strength, sideOf: WarWalks.SideOf);
        Members.Add(member);
        return member;
    }

    public Combatant? Member(int uid) => Members.Find(member => member.Face.Uid == uid);

    /// <summary>The building that a client names, or a refusal.</summary>
    public Stronghold At(int index) => Strongholds.Find(stronghold => stronghold.Building.Index == index) ?? throw new Refusal(ErrorCode.NotThere);

    public List<Combatant> CrewOf(Stronghold stronghold) => Members.FindAll(member => member.Post.Building == stronghold.Building.Index);

    public Combatant? DefenderOf(Stronghold stronghold) => CrewOf(stronghold).Find(member => member is { Post.IsDefender: true, Life: > 0 });

    /// <summary>The enemy sees the front, and what has fallen with its neighbours.</summary>
    public bool IsExposed(Stronghold stronghold) =>
        stronghold.Building.Column == GuildBase.Columns - 1
        || Strongholds.Exists(other => other.Life == 0 && (other == stronghold || other.Borders(stronghold)));

    /// <summary>What an upgrade gives in all buildings together.</summary>
    public int Bonus(UpgradeKind upgrade) => Strongholds.Sum(stronghold => BonusOf(stronghold, upgrade));

    /// <summary>Per cent more attack from the member's own building and from the forge, while they stand.</summary>
    public int AttackBonusOf(Combatant member) =>
        (At(member.Post.Building) is { Life: > 0 } post ? BonusOf(post, UpgradeKind.Attack) : 0)
        + (Stands(BuildingKind.Forge) ? Bonus(UpgradeKind.Bellows) : 0);

    // Frozen buildings have no work in progress, so the time doesn't matter.
    private static int BonusOf(Stronghold stronghold, UpgradeKind upgrade) => stronghold.Building.Bonus(upgrade, now: 0);

    private bool Stands(int type) => Strongholds.Exists(stronghold => stronghold.Building.Type == type && stronghold.Life > 0);
}
