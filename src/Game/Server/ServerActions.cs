namespace Game.Server;

/// <summary>
/// How the requests of an action look on the wire. That follows from its name: "MailService.getMail" goes to "api/mail/getmail.php". Only
/// those that are different stand here, so a new action needs no entry.
/// </summary>
internal static class ServerActions
{
    /// <summary>Services, and single actions of others, that the server takes at its gateway.</summary>
    private static readonly HashSet<string> AtGateway =
    [
        "AchieveService", "AntiCheatService", "BIService", "CardsBingoService", "DailyChestService", "DonateCardsService", "FestivalGameService",
        "GiftBoxService", "GuessCardsService", "HalloweenEventService", "MessageService", "MigrationService", "PVPService", "ScratchCardsService",
        "SnowFightService", "SubscriptionPackService",
        "ArenaService.getAllGolbalArena", "ArenaService.getGlobalArenaRankList",
        "CardService.addNewDeckArchivesSlots", "CardService.autoEvolve", "CardService.getCardDetail", "CardService.speedUpCard",
        "CardService.toogleCardLockState",
        "CastleService.getRankList",
        "CityEventService.enterSweepingInfo", "CityEventService.getSweepingInfo", "CityEventService.getSweepingRewards",
        "CityEventService.startSweeping", "CityEventService.stopSweeping",
        "GameService.checkPassRet", "GameService.drawMonthCardDailyGift", "GameService.drawNewPlayerDailyReward", "GameService.getChatServerInfo",
        "GameService.getLoginRewards", "GameService.getSignupZenfoldRewards", "GameService.getTime", "GameService.getUrl", "GameService.getVIPPacks",
        "GameService.vipBuyVip", "GameService.vipDrawMonthlyGift", "GameService.vipDrawWeeklyGift", "GameService.vipGiftInfo",
        "GameService.vipIntroInfo",
        "GuildService.getMyMaterials",
        "GVGService.attendGVG", "GVGService.delMyMember", "GVGService.deployBuildingParty", "GVGService.enterBuilding", "GVGService.getMyAllMember",
        "GVGService.getMyBuildingInfo", "GVGService.getMyDeployedParty", "GVGService.getSelfDefenceInfo", "GVGService.getTarBuildingInfo",
        "GVGService.move",
        "ItemService.getItemConfig", "ItemService.getPrivateInventoryEx", "ItemService.unLockInventorySlots",
        "MailService.claimSpecialGifts",
        "PackService.collectCardtoDeck", "PackService.getCardVault",
        "UserService.getOpenIdInfo", "UserService.loginZenfold", "UserService.resetAccountPassword", "UserService.signupOpenId",
    ];

    /// <summary>Other addresses of services and of single actions. The method's name takes the place of a "*", with its capitals.</summary>
    private static readonly Dictionary<string, string> Addresses = new()
    {
        ["AdServingService"] = "api/watchAd/*.php",
        ["AdServingService.watchAdAddSacrifice"] = "api/watchAd/watchAdSacrifice.php",
        ["ArenaService.battleTournamentArena"] = "api/arena/battle.php",
        ["ArenaService.enterSmallArena"] = "api/arena/enter.php",
        ["ArenaService.refreshSmallArena"] = "api/arena/refresh.php",
        ["AvatarService.getAvatarInfo"] = "api/avatar/getavatar.php",
        ["AvatarService.setAvatarCard"] = "api/avatar/setavatar.php",
        ["CardService.enterFuseCards"] = "api/card/*.php",
        ["CardService.fuseCards"] = "api/card/*.php",
        ["CardService.getCardHandbook"] = "/api/card/gethandbook.php",
        ["CardService.getCardHandbookReward"] = "/api/card/gethandbookreward.php",
        ["CardService.getCardsEnhance"] = "api/card/getcardenhance.php",
        ["CardService.getFuseCard"] = "api/card/*.php",
        ["DuelService.betting"] = "api/duel/notstartgame.php",
        ["DuelService.completeGame"] = "api/duel/notstartgame.php",
        ["DuelService.getUserNew"] = "api/duel/notstartgame.php",
        ["DuelService.getUserRanking"] = "api/duel/getuserhonor.php",
        ["EquipmentService"] = "api/equipment/*.php",
        ["ForestCollectService"] = "api/forest/forestCollect.php",
        ["GachaService.doBoxGacha"] = "api/gacha/dogacha.php",
        ["GachaService.doVipGachaRetry"] = "api/gacha/dogacha.php",
        ["GachaService.getBoxGachaReward"] = "api/gacha/getgacha.php",
        ["GachaService.getTargetGacha"] = "api/gacha/dogacha.php",
        ["GachaService.resetBoxGacha"] = "api/gacha/dogacha.php",
        ["GameService.getReward"] = "api/user/getloginreward.php",
        ["GameService.getTrigger"] = "api/game/gettriggerinfo.php",
        ["GameService.recordBiTrigger"] = "api/game/gettriggerinfo.php",
        ["GuildService.getMembersFromUid"] = "api/guild/getmembers.php",
        ["GVGService.getVSInfo"] = "api/gvg/vs.php",
        ["ItemService.fuseStone"] = "api/item/fuseitem.php",
        ["ItemService.useItemEx"] = "api/item/useitem.php",
        ["MagicCabinService"] = "api/magicCabin/magicCabinInfo.php",
        ["PirateboatService.getPirateInfo"] = "api/pirateboat/pirate.php",
        ["PirateboatService.refreshPirateInfo"] = "api/pirateboat/refresh.php",
        ["PrayService"] = "api/pray/*Info.php",
        ["PrayService.enter"] = "api/pray/getpraydata.php",
        ["PrayService.getCards"] = "api/pray/getpraycards.php",
        ["PrayService.getReward"] = "api/pray/*.php",
        ["PrayService.sendPrayerCard"] = "api/pray/*.php",
        ["PreviewRewardConfigService.getRewardConfig"] = "api/eventpreviewrewardconfig/getrewardconfig.php",
        ["RandomArenaService.getRankList"] = "api/randomarena/editparty.php",
        ["SlotMachineService"] = "api/slotmachine/*.php",
        ["SlotMachineService.buyitem"] = "api/slotmachine/getArticle.php",
        ["ThirdPartService.completeQuest"] = "api/third/completequest.php",
        ["ThirdPartService.getQuestToken"] = "api/third/getquesttoken.php",
        ["TowerService.getVSInfo"] = "api/tower/vs.php",
        ["TurntableService"] = "api/turntable/turntable.php",
        ["UserClassService"] = "api/userclass/*.php",
        ["UserService.getNewOfferInfo"] = "api/user/getofferinfo.php",
    };

    public static string AddressOf(string action)
    {
        string[] parts = action.Split('.');
        (string service, string method) = (parts[0], parts[1]);
        if (AtGateway.Contains(service) || AtGateway.Contains(action) || !HasAddresses(service))
            return RequestConsts.Gateway;
        if ((Addresses.GetValueOrDefault(action) ?? Addresses.GetValueOrDefault(service)) is { } address)
            return address.Replace("*", method);
        string folder = service == "PvpFightingService" ? service : service.Replace("Service", "");
        return $"api/{folder}/{method}.php".ToLowerInvariant();
    }

    /// <summary>Each of these switches sends its services to the gateway when it is off.</summary>
    private static bool HasAddresses(string service) => service switch
    {
        "ArenaService" => PVPProxy.ARENA_SERVICE_POST,
        "CardService" or "FoilService" => MergeProxy.CARD_SERVICE_POST,
        "CastleService" or "VSService" => CastleSiegeProxy.CASTLE_SERVICE_POST,
        "CityEventService" or "QuestService" => QuestProxy.QUEST_SERVICE_POST,
        "GachaService" => GachaProxy.GACHA_SERVICE_POST,
        "GameService" or "LoginService" or "PVEService" or "ThirdPartService" or "UserService" => ApplicationProxy.GAME_SERVICE_POST,
        "GuildService" => GuildProxy.GUILD_SERVICE_POST,
        "ItemService" or "PackService" => ItemProxy.ITEM_SERVICE_POST,
        "MiniGameService" => MiniGameProxy.MINIGAME_SERVICE_POST,
        "PayService" => PaymentProxy.PAY_SERVICE_POST,
        _ => true,
    };
}
