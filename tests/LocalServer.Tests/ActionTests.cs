namespace LocalServer.Tests;

/// <summary>Every action that the first screens send, with sound parameters and with broken ones.</summary>
public sealed class ActionTests
{
    /// <summary>An action, parameters that it takes, and the members that its answer can't do without.</summary>
    public static TheoryData<string, string, string> Sound => new()
    {
        { "GameService.getOnlineServer", "", "RealmsInfo" },
        { "UserService.changeLoginServer", "desiredWorld=2", "world Result WorldStatus" },
        { "GameService.getSignupZenfoldRewards", "", "rewards" },
        { "MigrationService.getInfo", "", "targets cards" },
        { "MigrationService.apply", "target=2", "" },
        { "AntiCheatService.handleAnticheat", "", "" },
        { "GameService.checkPassRet", "checkRet=1&checkOp=any&parameter=any", "" },
        { "GameService.getEventCenterInfo", "", "EventItems" },
        { "UserService.completeFTE", "FTEId=0&clan=1&ignoreFakeServer=true", "FTEId" },
        { "BIService.fte", "fte=0&step=10&ignoreRetry=true", "" },
        { "CardService.getCardDetail", "id=850000", "detail" },
        { "CardService.toogleCardLockState", "gid=1", "lockcard" },
        { "CardService.getCardHandbook", "", "cardGem groupGem allCardsConfig cards groups" },
        { "CardService.getCardHandbookReward", "rewardType=cards&rewardIds=15,", "gems" },
        { "FlagService.setFlag", "id=24", "playerInfo" },
        { "VSService.getVSInfo", "boss=1", "newSelf boss" },
        { "QuestService.getMaps", "id=0", "maps bossList QuestModeLockedFlag" },
        { "QuestService.getMaps", "id=2", "maps bossList QuestModeLockedFlag" },
        { "GiftBoxService.getGifts", "", "gifts maxGift deadline" },
        { "ItemService.getItems", "from=0", "items" },
        { "ItemService.getItemConfig", "", "items" },
        { "PackService.getCardVault", "", "slotNum properties slotCost" },
        { "ItemService.getPrivateInventoryEx", "", "slotNum properties slotCost" },
        { "CardService.getCardsEnhance", "", "cards deck autoEnhanceRate" },
        { "CardService.getZodiac", "", "zod" },
        { "AchieveService.getAchieve", "", "items" },
        { "PayService.payouts", "source=module_home", "result offers" },
        { "MessageService.getMsg", "", "msg" },
        { "TowerService.enter", "floorId=1", "floorId playerIndex state indexState" },
        { "MiniGameService.getMiniGame", "gameId=1", "gems token type batch" },
    };

    public static TheoryData<string, string> Broken => new()
    {
        { "UserService.signin", "naid=x&access_token=y" },
        { "UserService.signupZenfold", "" },
        { "UserService.signupZenfold", "email=nobody&password=long enough" },
        { "UserService.signupZenfold", "email=a@b.example&password=short" },
        { "UserService.signupZenfold", "email=Tib <a@b.example>&password=long enough" },
        { "UserService.loginZenfold", "email=a@b.example" },
        { "UserService.resetAccountPassword", "email=" },
        { "UserService.getOpenIdInfo", "openid=a&type=googleplay" },
        { "UserService.signupOpenId", "openid=a&type=googleplay&token=b" },
        { "UserService.askTransData2NewWorld", "selectWorld=9" },
        { "MigrationService.apply", "target=1" },
        { "MigrationService.apply", "target=3&saveList=[1,1]" },
        { "MigrationService.apply", "target=3&saveList={}" },
        { "MigrationService.apply", "target=3&saveList=[\"a\"]" },
        { "MigrationService.delete", "target=0" },
        { "GameService.checkPassRet", "checkRet=2&checkOp=a&parameter=b" },
        { "SpendGemsEventService.giveRewards", "id=-1" },
        { "SpendGemsEventService.giveRewards", "id=999" },
        { "UserService.completeFTE", "FTEId=0&clan=3" },
        { "UserService.completeFTE", "FTEId=32&clan=1" },
        { "UserService.completeFTE", "FTEId=2000000000&clan=1" },
        { "CardService.getCardDetail", "id=0" },
        { "CardService.getCardDetail", "id=99999999999" },
        { "CardService.toogleCardLockState", "gid=77777" },
        { "CardService.getCardHandbookReward", "rewardType=all&rewardIds=1," },
        { "CardService.getCardHandbookReward", "rewardType=cards&rewardIds=1;2" },
        { "CardService.getCardHandbookReward", "rewardType=groups&rewardIds=0,-5" },
        { "FlagService.setFlag", "id=61" },
        { "GuildService.setFlag", "id=0" },
        { "VSService.getVSInfo", "" },
        { "VSService.getVSInfo", "boss=0" },
        { "VSService.getVSInfo", "player=1" },
        { "QuestService.getMaps", "id=../0" },
        { "GiftBoxService.receiveGift", "giftGid=0" },
        { "AchieveService.getAchieveReward", "id=0" },
        { "TowerService.enter", "floorId=11" },
        { "TowerService.enter", "floorId=0" },
        { "MiniGameService.getMiniGame", "gameId=0" },
    };

    [Theory]
    [MemberData(nameof(Sound))]
    public async Task AnActionAnswersWithWhatItsScreenReads(string action, string parameters, string members)
    {
        await using var server = new TestServer();
        var reply = await Send(server, action, parameters);

        Assert.Equal(0, (int)reply["code"]!);
        Assert.All(members.Split(' ', StringSplitOptions.RemoveEmptyEntries), member => Assert.NotNull(reply[member]));
    }

    /// <summary>A fault in an action fails this too, for the server under test reports it.</summary>
    [Theory]
    [MemberData(nameof(Broken))]
    public async Task ABrokenRequestIsRefusedAndTheServerGoesOn(string action, string parameters)
    {
        await using var server = new TestServer();
        var reply = await Send(server, action, parameters);

        Assert.False((bool)reply["success"]!);
        Assert.NotEqual(ErrorCode.ServerFault, (int)reply["code"]!);
        Assert.True((bool)(await server.Client().SignIn())["success"]!);
    }

    private static async Task<JsonObject> Send(TestServer server, string action, string parameters)
    {
        server.Game.Trouble.SignInAs = StartingState.Rich;
        var client = server.Client();
        await client.SignIn();
        return await client.Post(action, TestClient.Pairs(parameters));
    }
}
