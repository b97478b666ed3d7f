using System.Collections;
using System.Reflection;
using System.Text.Json.Nodes;
using LocalServer;
using LocalServer.Players;

namespace Game.Tests.Server;

/// <summary>Server and client spell their members apart from each other. What one of them misspells would be lost without a word.</summary>
public class AnswerMembersTests
{
    public static TheoryData<string, string, Type> Answers => new()
    {
        { "UserService.signin", "", typeof(UserVO) },
        { "UserService.signupZenfold", "email=a@b.example&password=long enough", typeof(LoginVO) },
        { "UserService.loadInfo", "checkList=1&firstLoad=1", typeof(LoadInfoVO) },
        { "GameService.getOnlineServer", "", typeof(RealmsInfosVO) },
        { "UserService.changeLoginServer", "desiredWorld=2", typeof(RealmSwitchVO) },
        { "GameService.getSignupZenfoldRewards", "", typeof(SignUpZenfoldReward) },
        { "MigrationService.getInfo", "", typeof(MigrationVO) },
        { "GameService.getEventCenterInfo", "", typeof(EventCenterVO) },
        { "UserService.completeFTE", "FTEId=0&clan=1", typeof(FTECompleteVO) },
        { "CardService.getCardDetail", "id=85", typeof(CardDetailVO) },
        { "CardService.toogleCardLockState", "gid=1", typeof(CardLockVO) },
        { "CardService.getCardHandbook", "", typeof(GetCatalogVO) },
        { "CardService.getCardHandbookReward", "rewardType=cards&rewardIds=1,", typeof(GetCatalogRewardVO) },
        { "QuestService.getMaps", "id=0", typeof(MapListVO) },
        { "ItemService.getItems", "", typeof(ItemsVO) },
        { "MessageService.getMsg", "", typeof(SystemMessageListVO) },
        { "TowerService.enter", "floorId=1", typeof(BossTowerMapEnterVO) },
    };

    [Theory]
    [MemberData(nameof(Answers))]
    public async Task TheClientKnowsEveryMemberOfAnAnswer(string action, string parameters, Type record)
    {
        await using var server = new GameServer(new ServerOptions { Log = _ => { } });
        server.Trouble.SignInAs = StartingState.Rich;
        JsonNode signIn = await Post(server, "UserService.signin", "mobileId=a");
        JsonNode answer = await Post(server, action, $"{parameters}&mobileId=a&uid={signIn["uid"]}&loginToken={signIn["loginToken"]}".Trim('&'));

        Assert.True((bool)answer["success"]!);
        Assert.Empty(Unknown(answer, record, action).Distinct());
    }

    private static async Task<JsonNode> Post(GameServer server, string action, string parameters)
    {
        string form = $"action={action}&{parameters}";
        string signature = LocalServer.Requests.FormSignature.Sign(System.Text.Encoding.UTF8.GetBytes(form), server.SignatureKey);
        return JsonNode.Parse(await server.Answer(System.Text.Encoding.UTF8.GetBytes($"{form}&timeSeq={signature}")))!;
    }

    private static IEnumerable<string> Unknown(JsonNode? node, Type type, string path)
    {
        if (node is JsonArray array)
            return array.SelectMany(item => Unknown(item, Content(type), path));
        if (node is not JsonObject members || type == typeof(object))
            return [];
        if (type.IsAssignableTo(typeof(IDictionary)))
            return members.SelectMany(member => Unknown(member.Value, Content(type), path));
        return members.SelectMany(member => MemberType(type, member.Key) is { } next
            ? Unknown(member.Value, next, $"{path}.{member.Key}")
            : [$"{path}.{member.Key}"]);
    }

    private static Type Content(Type list) => list.GetElementType() ?? list.GetGenericArguments().LastOrDefault(typeof(object));

    private static Type? MemberType(Type type, string name)
    {
        MemberInfo? member = (MemberInfo?)type.GetField(name) ?? type.GetProperty(name);
        if (member == null || member.IsDefined(typeof(NotOnWireAttribute)))
            return null;
        return member is FieldInfo field ? field.FieldType : ((PropertyInfo)member).PropertyType;
    }
}
