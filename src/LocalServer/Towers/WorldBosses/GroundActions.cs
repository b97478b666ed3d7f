using LocalServer.Battle;
using LocalServer.Guild;
using LocalServer.Quests;
using LocalServer.Vip;
using LocalServer.World;

namespace LocalServer.Towers.WorldBosses;

/// <summary>The world bosses' place on the map, and the endless walks on which they are found.</summary>
public static class GroundActions
{
    private const string MapType = "worldBoss";
    private const int QuestType = 3, Endless = -1;
    private const int GoldPerStamina = 35, MostFinds = 3;
    private const double FindChance = 0.25;

    [Action("WorldBossService.getAreas")]
    public static void GetAreas(Request request, JsonObject reply)
    {
        var player = request.Player;
        var period = HuntActions.RequireEvent(request);
        var own = Board.Of(request, Hunt.ChestBoard).Rank().PlaceOf(player.Uid);
        var guild = Board.Of(request, Hunt.GuildBoard).Rank().PlaceOf(Guilds.Of(player)?.Id ?? 0);
        reply["id"] = HuntingGround.CityId;
        reply["type"] = QuestType;
        reply["maps"] = QuestActions.Maps(player, QuestMap.NormalSet);
        reply["areas"] = Wire.List(HuntingGround.All.Select(ground => Describe(request, ground)));
        reply["extraCityDetails"] = new JsonObject
        {
            ["name"] = request.World.TextOf("worldboss.city.name", request.Language),
            ["des"] = request.World.TextOf("worldboss.city.desc", request.Language),
            ["countdown"] = period.Left(request.Now),
            ["score"] = own?.Score ?? 0,
            ["rank"] = own?.Rank ?? 0,
            ["guildScore"] = guild?.Score ?? 0,
            ["guildRank"] = guild?.Rank ?? 0,
        };
    }

    [Action("WorldBossService.enter")]
    public static void Enter(Request request, JsonObject reply)
    {
        var ground = GroundOf(request);
        AddPosition(ground, reply);
        reply["questType"] = QuestType;
        reply["QuestSoundName"] = "mus_bosstower_special";
        reply["extraCityEventData"] = new JsonObject { ["name"] = NameOf(request, ground) };
        request.SendPlayerInfo();
        TellIfNoneWakes(request);
    }

    [Action("WorldBossService.move")]
    public static void Move(Request request, JsonObject reply)
    {
        var player = request.Player;
        var ground = GroundOf(request);
        player.Pay(Goods.Of(PlayerValue.Stamina, ground.Cost));
        player.Did(Deed.QuestStepTaken);
        Goods[] finds =
            [PlayerLevel.ExperienceFor(ground.Cost), Goods.Gold(ground.Cost * GoldPerStamina), .. Loot.Roll("worldboss.step", player.Random)];
        player.Give(Goods.Sum([.. finds, VipLevel.BonusOn(player, Spoils.Sum(finds, PlayerValue.Experience), reply)]));

        var drop = Spoils.Drop(player, finds);
        if (player.Random.NextDouble() < FindChance && MayWakeAnother(request))
        {
            drop["bossList"] = new JsonArray(Hunt.Begin(player, ground).BossIn(request).ToJson(request.Now));
            player.Did(Deed.BossFound);
            TellIfNoneWakes(request);
        }

        AddPosition(ground, reply);
        reply["exp"] = Spoils.Sum(finds, PlayerValue.Experience);
        reply["gold"] = Spoils.Sum(finds, PlayerValue.Gold);
        reply["drop"] = drop;
    }

    [AddsTo(SharedRecord.WorldMap)]
    public static void AddToMap(Player player, JsonObject worldMap)
    {
        if (SecondsLeft(player) is not (> 0 and int left))
            return;
        var map = MapSite.Add(worldMap, MapType, HuntingGround.CityId, player.World.TextOf("worldboss.city.name", player.Language), picture: MapType);
        (map["extraMapInfo"]!["hideCountdown"], map["extraMapInfo"]!["hideDurtion"]) = (left, 0);
    }

    [AddsTo(SharedRecord.Home)]
    public static void AddToHome(Player player, JsonObject home)
    {
        if (SecondsLeft(player) is > 0 and int left)
            MapSite.LeadTo(player, home, MapType, HuntingGround.CityId, left);
    }

    [AddsTexts]
    public static void AddTexts(TextBook texts) => texts.Fill("worldboss.information.help.1", MostFinds);

    /// <summary>Those that were called up with seals don't count.</summary>
    private static bool MayWakeAnother(Request request) => HuntActions.Standing(request)
        .Count(hunt => !hunt.IsFromAbyss && hunt.BossIn(request).Finder == request.Player.Uid) < MostFinds;

    /// <summary>Steps go on to cost stamina then.</summary>
    private static void TellIfNoneWakes(Request request)
    {
        if (!MayWakeAnother(request))
            request.Hint("worldboss.awake", MostFinds);
    }

    private static int SecondsLeft(Player player) =>
        player.HasUnlocked(Feature.WorldBoss) && Calendar.At(Hunt.Event, player.Now) is { IsRunning: true } period ? period.Left(player.Now) : 0;

    private static HuntingGround GroundOf(Request request)
    {
        HuntActions.RequireEvent(request);
        return HuntingGround.All.FirstOrDefault(ground => ground.Id == request.Text("id")) ?? throw new Refusal(ErrorCode.NotThere);
    }

    private static string NameOf(Request request, HuntingGround ground)
    {
        string name = request.World.TextOf($"worldboss.ground.{ground.Id}", request.Language);
        string level = request.World.TextOf("common.level", request.Language);
        return FormattableString.Invariant($"{name} ({level} {ground.Level})");
    }

    private static JsonObject Describe(Request request, HuntingGround ground) => new()
    {
        ["id"] = ground.Id,
        ["questType"] = QuestType,
        ["progress"] = Endless,
        ["costAP"] = ground.Cost,
        ["extraAreaInfo"] = new JsonObject
        {
            ["name"] = NameOf(request, ground),
            ["drops"] = Wire.List(Loot.Preview("worldboss.chest").Select(chance => chance.Goods).Prepend(Goods.Gold(ground.Cost * GoldPerStamina))
                .Select(goods => RewardRecord.Entry(request.World, goods))),
        },
    };

    private static void AddPosition(HuntingGround ground, JsonObject reply) =>
        (reply["id"], reply["progress"], reply["costAP"], reply["res"]) = (ground.Id, Endless, ground.Cost, ground.Scene);
}
