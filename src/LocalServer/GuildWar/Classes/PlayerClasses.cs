using LocalServer.Battle;

namespace LocalServer.GuildWar.Classes;

/// <summary>How a class grows, and what it adds to battles.</summary>
public static class PlayerClasses
{
    public const int Count = 4;
    public const int CoinItem = 10052;
    internal const string WarDeeds = "class.war";

    private const int PaidVictoriesADay = 10;
    private const int VictoryExperience = 60;
    private const int VictoryCoins = 25;
    private const int PlayerLevelsPerClassLevel = 4;

    /// <summary>
    /// The attacks and conquests that a day pays for. For one guild nobody gets that far: its battle leaves time for 27 attacks, and each of its
    /// five or six league wars has supplies for 13 conquests, refills included.
    /// </summary>
    private const int PaidWarDeedsADay = 120;

    /// <summary>1 warrior, 2 mage, 3 ranger, 4 monk. Whoever has never chosen is a warrior.</summary>
    public static int Of(Player player) => player.Section<Schooling>().Class;

    /// <summary>Level and experience of the present class.</summary>
    public static Schooling.Standing StandingOf(Player player) => player.Section<Schooling>().StandingOf(Of(player));

    public static void Switch(Player player, int playerClass)
    {
        player.Require(Feature.Classes);
        Refusal.Unless(playerClass is >= 1 and <= Count, ErrorCode.NotThere);
        player.Section<Schooling>().Class = playerClass;
    }

    /// <summary>What the talents of one list of the present class give together.</summary>
    public static int Percent(Player player, TalentKind kind, TalentEffect effect) => player.World.Book<TalentBook>()
        .Of(Of(player), kind)
        .Where(talent => talent.Effect == effect)
        .Sum(talent => talent.Step * player.Section<Schooling>().LevelOf(talent, player.Now));

    /// <summary>Gives the present class experience and the player class coins, both raised by their talents.</summary>
    /// <returns>What was given.</returns>
    public static (int Experience, int Coins) Reward(Player player, int experience, int coins)
    {
        experience += player.Random.ShareOf(experience, Percent(player, TalentKind.Shared, TalentEffect.Experience));
        coins += player.Random.ShareOf(coins, Percent(player, TalentKind.Shared, TalentEffect.Coins));
        player.Give(Goods.Item(CoinItem, coins));

        var book = player.World.Book<TalentBook>();
        var (level, gathered) = StandingOf(player);
        gathered += experience;
        while (level < book.HighestClassLevel && gathered >= book.ExperienceFor(level + 1))
            gathered -= book.ExperienceFor(++level);
        player.Section<Schooling>().Standings[Of(player)] = new Schooling.Standing(level, level < book.HighestClassLevel ? gathered : 0);
        player.Did(Deed.ClassLevelReached, level);
        return (experience, coins);
    }

    /// <summary>
    /// <see cref="Reward"/> for an attack or a conquest in a guild's war. Each further guild brings new action points and supplies, so whoever goes
    /// from one to the next gets nothing in the end.
    /// </summary>
    public static (int Experience, int Coins) RewardAtWar(Player player, int experience, int coins) =>
        player.Section<Today>().Count(WarDeeds) <= PaidWarDeedsADay ? Reward(player, experience, coins) : (0, 0);

    /// <summary>The player's side with the guild war talents on top of those for every battle.</summary>
    public static Side AtWar(Player player, Side side) => WithTalents(player, side, TalentKind.War);

    [AddsToSide]
    public static Side AddTo(Player player, Side side) =>
        player.HasUnlocked(Feature.Classes) ? WithTalents(player, side with { Class = Of(player) }, TalentKind.Combat) : side;

    [Hears(Deed.BattleWon)]
    public static void RewardVictory(Player player, Done done)
    {
        if (!player.IsInhabitant && player.HasUnlocked(Feature.Classes) && player.Tally(Deed.BattleWon, DeedSpan.Day) <= PaidVictoriesADay)
            Reward(player, VictoryExperience, VictoryCoins);
    }

    [AddsToInhabitant(Grows = true)]
    public static void School(Player player, Inhabitant inhabitant)
    {
        if (inhabitant.Class == 0)
            return;

        var book = player.World.Book<TalentBook>();
        var schooling = player.Section<Schooling>();
        int level = Math.Min(1 + (inhabitant.Level - Unlocks.LevelOf(Feature.Classes)) / PlayerLevelsPerClassLevel, book.HighestClassLevel);
        schooling.Class = inhabitant.Class;
        schooling.Standings[inhabitant.Class] = new Schooling.Standing(level, 0);
        foreach (var talent in Enum.GetValues<TalentKind>().SelectMany(kind => book.Of(inhabitant.Class, kind)))
            schooling.Lessons[talent.Id] = new Schooling.Lesson(Math.Min(level / 3, Talent.MaxLevel), Start: 0, End: 0);
    }

    [StartsWith(StartingState.Rich)]
    public static void Graduate(Player player) => Reward(player, experience: 6_000, coins: 0);

    private static Side WithTalents(Player player, Side side, TalentKind kind) => side with
    {
        AttackBonus = side.AttackBonus + Percent(player, kind, TalentEffect.Attack),
        HealthBonus = side.HealthBonus + Percent(player, kind, TalentEffect.Health),
        Weakens = side.Weakens + Percent(player, kind, TalentEffect.Weaken),
        Wounds = side.Wounds + Percent(player, kind, TalentEffect.Wound),
    };
}
