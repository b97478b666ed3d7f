namespace LocalServer.GuildWar.Classes;

public static class ClassActions
{
    private const int MostLessonsAtOnce = 2;

    private static IEnumerable<int> ClassIds => Enumerable.Range(1, PlayerClasses.Count);

    [Action("UserClassService.getClassInfo")]
    public static void GetClassInfo(Request request, JsonObject reply)
    {
        var player = request.Player;
        GetCurrentClass(request, reply);
        reply["classCoin"] = player.Section<Backpack>()[PlayerClasses.CoinItem];
        reply["sharedTalent"] = DescribeTalents(player, playerClass: 0, TalentKind.Shared);
        reply["classes"] = DescribeClasses(player, TalentKind.War);
        reply["combatClasses"] = DescribeClasses(player, TalentKind.Combat);
    }

    [Action("UserClassService.switchToClass")]
    public static void SwitchToClass(Request request, JsonObject reply)
    {
        PlayerClasses.Switch(request.Player, request.Int("classId"));
        GetClassInfo(request, reply);
    }

    [Action("UserClassService.getCurrentClass")]
    public static void GetCurrentClass(Request request, JsonObject reply)
    {
        request.Player.Require(Feature.Classes);
        reply["selectedClass"] = PlayerClasses.Of(request.Player);
    }

    [Action("UserClassService.setCurrentClass")]
    public static void SetCurrentClass(Request request, JsonObject reply)
    {
        PlayerClasses.Switch(request.Player, request.Int("classId"));
        GetCurrentClass(request, reply);
    }

    [Action("UserClassService.upgradeSharedTalent")]
    public static void UpgradeSharedTalent(Request request, JsonObject reply) => Upgrade(request, reply, TalentKind.Shared);

    [Action("UserClassService.upgradeClassTalent")]
    public static void UpgradeClassTalent(Request request, JsonObject reply) => Upgrade(request, reply, TalentKind.War);

    [Action("UserClassService.upgradeCombatTalent")]
    public static void UpgradeCombatTalent(Request request, JsonObject reply) => Upgrade(request, reply, TalentKind.Combat);

    private static void Upgrade(Request request, JsonObject reply, TalentKind kind)
    {
        var player = request.Player;
        player.Require(Feature.Classes);
        int id = request.Int("talentId");
        var talent = player.World.Book<TalentBook>().Of(request.Int("classId"), kind).FirstOrDefault(one => one.Id == id)
            ?? throw new Refusal(ErrorCode.NotThere);
        var schooling = player.Section<Schooling>();
        int level = schooling.LevelOf(talent, player.Now) + 1;
        int classLevel = ClassIds.Where(one => kind == TalentKind.Shared || one == talent.Class).Max(one => schooling.StandingOf(one).Level);

        Refusal.Unless(schooling.Running(talent, player.Now) == null, ClassError.AlreadyLearning);
        Refusal.Unless(level <= Talent.MaxLevel, ClassError.Mastered);
        Refusal.Unless(classLevel >= Talent.ClassLevelFor(level), ClassError.ClassTooLow, Talent.ClassLevelFor(level));
        Refusal.Unless(
            schooling.Lessons.Values.Count(lesson => lesson.IsRunning(player.Now)) < MostLessonsAtOnce, ClassError.TooManyAtOnce, MostLessonsAtOnce);

        var (cost, seconds) = PriceOf(player, talent, level);
        player.Pay(Goods.Item(PlayerClasses.CoinItem, cost));
        schooling.Lessons[id] = new Schooling.Lesson(level, player.Now, player.Now + seconds);
        player.Did(Deed.TalentLearned);
        GetClassInfo(request, reply);
    }

    /// <summary>Reckoned as the client shows it: in single precision, and reduced by the talents of the same list only.</summary>
    private static (int Cost, int Seconds) PriceOf(Player player, Talent talent, int level)
    {
        return (Reduced(Talent.CostOf(level), TalentEffect.Thrift), Reduced(Talent.SecondsOf(level), TalentEffect.Haste));

        int Reduced(int full, TalentEffect by) => (int)MathF.Floor((PlayerClasses.Percent(player, talent.Kind, by) / -100f + 1) * full);
    }

    private static JsonObject DescribeClasses(Player player, TalentKind kind) => Wire.Map(ClassIds, id => id, id => new JsonObject
    {
        ["level"] = player.Section<Schooling>().StandingOf(id).Level,
        ["xp"] = player.Section<Schooling>().StandingOf(id).Experience,
        ["talent"] = DescribeTalents(player, id, kind),
    });

    private static JsonObject DescribeTalents(Player player, int playerClass, TalentKind kind) =>
        Wire.Map(player.World.Book<TalentBook>().Of(playerClass, kind), talent => talent.Id, talent => Describe(player, talent));

    private static JsonObject Describe(Player player, Talent talent)
    {
        var schooling = player.Section<Schooling>();
        int level = schooling.LevelOf(talent, player.Now);
        var running = schooling.Running(talent, player.Now);
        var (cost, seconds) = level < Talent.MaxLevel ? PriceOf(player, talent, level + 1) : (0, 0);
        return new JsonObject
        {
            ["level"] = level,
            ["maxLevel"] = Talent.MaxLevel,
            ["classCoinCost"] = cost,
            ["timeRequire"] = running?.End - running?.Start ?? seconds,
            ["upgradeAt"] = running?.Start ?? 0,
            ["leftTime"] = running?.End - player.Now ?? 0,
        };
    }
}
